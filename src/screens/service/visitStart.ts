/** The user picks the day and the time of a visit separately. */
export function visitStart(day: Date, clock: Date) {
  const start = new Date(day);
  start.setHours(clock.getHours(), clock.getMinutes());
  return start;
}
