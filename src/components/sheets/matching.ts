/** Lists mix Turkish and English, which pair "i" and "I" differently. So "ı", "I" and "İ" all count as "i". */
const comparable = (text: string) => text.replace(/[ıIİ]/g, 'i').toLowerCase();

/** The choices whose labels contain the search text. */
export const matching = <Row extends { label: string }>(choices: Row[], query: string) =>
  choices.filter(({ label }) => comparable(label).includes(comparable(query.trim())));
