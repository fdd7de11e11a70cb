import { startOfDay } from '@/core/dates';
import type { Language } from '@/texts/texts';
import { tessaron } from './client';
import { call, type Translations } from './results';

export type LogLevel = 'err' | 'info' | 'warn';

/** An entry of the user log, with its text in every language. */
export type UserLogRecord = {
  timestamp: string;
  level: LogLevel;
  source: string | number;
  message?: Translations;
};

export type UserLogFilter = {
  language: Language;
  page: number;
  searchText?: string;
  startDate?: Date;
  endDate?: Date;
  level?: LogLevel[];
  /** 1 is the system, 2 a phone, 3 a browser. */
  source?: number[];
};

/** Gives the entries of the past month unless the filter has other dates. */
export function _getNotifications(filter: UserLogFilter) {
  const { language, page, searchText, startDate, endDate, level = [], source = [] } = filter;
  const monthAgo = startOfDay(new Date());
  monthAgo.setMonth(monthAgo.getMonth() - 1);

  const body = {
    startDate: startDate ?? monthAgo,
    endDate: endDate ?? new Date(),
    language,
    limit: 20,
    skip: (page - 1) * 20,
    ...(searchText && { searchText }),
    ...(level.length > 0 && { level }),
    ...(source.length > 0 && { source }),
  };
  return call<{ result?: UserLogRecord[] }>(() => tessaron.post('/log/get_user_logs', body), {
    label: '_getNotifications',
  });
}

/** Log times are in UTC but lack a time zone, so they are parsed as local. Users are three hours ahead of UTC. */
export function timeOfEntry({ timestamp }: UserLogRecord) {
  const time = new Date(timestamp);
  time.setHours(time.getHours() + 3);
  return time;
}
