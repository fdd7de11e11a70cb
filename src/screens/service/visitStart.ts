/** A visit begins on the day of one pick, at the hour and minute of another. */
export function visitStart(day: Date, clock: Date) {
  const start = new Date(day);
  start.setHours(clock.getHours(), clock.getMinutes());
  return start;
}
