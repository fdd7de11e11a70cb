/** Records may lack a time, which then shows as an empty text. */
type PointInTime = string | number | Date | undefined;

const two = (number: number) => String(number).padStart(2, '0');

const nothing = { date: '', time: '', day: '', mounth: '', year: '', hour: '', minute: '', dateAndTime: '' };

/** A point in time as padded texts, in the phone's time zone. */
export function toDateTimeParts(time?: PointInTime) {
  const at = new Date(time ?? NaN);
  if (isNaN(at.getTime())) return nothing;
  const day = two(at.getDate());
  // Misspelt, but this is the part's name in the result.
  const mounth = two(at.getMonth() + 1);
  const year = String(at.getFullYear());
  const hour = two(at.getHours());
  const minute = two(at.getMinutes());
  const date = `${day}.${mounth}.${year}`;
  const clock = `${hour}:${minute}`;
  return { date, time: clock, day, mounth, year, hour, minute, dateAndTime: `${date} - ${clock}` };
}

/** The same with the minutes rounded down to a multiple of five: precise enough for purchases and reports. */
export function toFiveMinuteParts(time?: PointInTime) {
  const at = new Date(time ?? NaN);
  at.setMinutes(at.getMinutes() - (at.getMinutes() % 5));
  return toDateTimeParts(at);
}

export function formatHumanDateString(time?: PointInTime) {
  const { day, mounth, year } = toDateTimeParts(time);
  return day && `${day}/${mounth}/${year}`;
}

export const formatHumanDateTimeString = (time?: PointInTime) =>
  `${formatHumanDateString(time)} ${toDateTimeParts(time).time}`.trim();

/** A picker may give a day any time of day. A range runs from the start of its first day to the end of its last. */
export function startOfDay(day: Date) {
  const start = new Date(day);
  start.setHours(0, 0, 0, 0);
  return start;
}

export function endOfDay(day: Date) {
  const end = new Date(day);
  end.setHours(23, 59, 59, 999);
  return end;
}

// The application doesn't use the functions below yet.

export const epochToHumanDate = (seconds?: number) =>
  seconds ? formatHumanDateString(seconds * 1000) : seconds;

export const isoStringToLocaleDate = (text?: string) => (text ? formatHumanDateString(text) : '');
