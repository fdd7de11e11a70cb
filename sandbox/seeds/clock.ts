const minute = 60_000;

/** The times of the records are told from the start, so that there is always something of today. */
export function createClock(now = Date.now()) {
  const midnight = new Date(now).setHours(0, 0, 0, 0);
  const text = (time: number) => new Date(time).toISOString();
  return {
    ago: (days: number, hours = 0, minutes = 0) => text(now - ((days * 24 + hours) * 60 + minutes) * minute),
    /** Between now (0) and midnight (1), or at that time of day some days ago. */
    today: (share: number, days = 0) => text(now - share * (now - midnight) - days * 24 * 60 * minute),
  };
}

export type Clock = ReturnType<typeof createClock>;
