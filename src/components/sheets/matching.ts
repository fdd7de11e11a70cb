/** Turkish and English pair "i" and "I" differently, and lists hold words of both: here all four are one letter. */
const comparable = (text: string) => text.replace(/[ıIİ]/g, 'i').toLowerCase();

/** The choices whose label holds what was typed. */
export const matching = <Row extends { label: string }>(choices: Row[], query: string) =>
  choices.filter(({ label }) => comparable(label).includes(comparable(query.trim())));
