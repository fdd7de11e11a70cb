/*
 * Loads one page of the log through `_getNotifications` and maps each record to a flat shape for
 * display. The account's language, Turkish if none is set, goes out with the query and also picks
 * the text of each message, so both must use the same value. The options chosen in the filter are
 * reduced to their bare values on the way.
 */
import { _getNotifications, timeOfEntry, type UserLogRecord } from '@/core/backend/notifications';
import { content } from '@/core/backend/results';
import { formatHumanDateString } from '@/core/dates';
import { SessionStore } from '@/core/session/session';
import { languageOf } from '@/texts/texts';
import type { NotificationFilter } from './NotificationFilterSheet';

/** An entry of the log as it is shown: the text in the account's language, the time as it is in Turkey. */
export type Notification = Pick<UserLogRecord, 'level' | 'source'> & {
  /**
   * Made of the page and the position on it: the third entry of page 2 gets `2 2`. It is unique
   * among the loaded pages but names a place, not a record, so the same entry may have another id
   * after a reload.
   */
  id: string;
  text?: string;
  time: Date;
  day: string;
};

export async function loadNotifications(page: number, filter: NotificationFilter) {
  const language = languageOf(SessionStore.getUser().language ?? 'tr');
  const entries = await content(
    _getNotifications({
      language,
      page,
      searchText: filter.searchText,
      startDate: filter.range.start,
      endDate: filter.range.finish,
      level: filter.levels.map(({ value }) => value),
      source: filter.sources.map(({ value }) => value),
    }),
  );
  // A missing list stays undefined, which keeps it apart from a page without entries, an empty
  // array.
  return entries?.map((entry, index): Notification => {
    const time = timeOfEntry(entry);
    return {
      id: `${page} ${index}`,
      level: entry.level,
      source: entry.source,
      text: entry.message?.[language],
      time,
      day: formatHumanDateString(time),
    };
  });
}
