const minute = 60_000;

/** Times are relative to the start of the sandbox, so that there are always records from today. */
export function createClock(now = Date.now()) {
  const midnight = new Date(now).setHours(0, 0, 0, 0);
  const text = (time: number) => new Date(time).toISOString();
  return {
    ago: (days: number, hours = 0, minutes = 0) => text(now - ((days * 24 + hours) * 60 + minutes) * minute),
    /** A time between now (`share` 0) and last midnight (1), or the same time some days earlier. */
    today: (share: number, days = 0) => text(now - share * (now - midnight) - days * 24 * 60 * minute),
  };
}

export type Clock = ReturnType<typeof createClock>;
