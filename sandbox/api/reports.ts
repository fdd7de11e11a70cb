/*
 * Answers two reporting requests with filtered queries for the caller's company: the number of
 * tickets per status and a page of log entries, newest first. Both limit `createdAt` to a range
 * that includes its two ends, and neither changes data.
 */
import { runQuery } from '../data/query';
import type { Routes } from './route';

/** The filter of the log sends a source as its number in this list, counted from 1. */
const sources = ['SYSTEM', 'MOBILE', 'WEB'];

export const reportRoutes: Routes = {
  'POST /integrators/report': ({ db, company, body }) => {
    const createdAt = { gte: body.startDate, lte: body.endDate };
    // Runs one query per status, so a status without tickets is still listed, with a count of 0.
    const count = (status: string) =>
      runQuery(db, company, { model: 'TICKET', where: { status, createdAt } }).count;
    const statuses = ['NEW', 'PLANNED', 'APPROVED', 'RESOLVED', 'CLOSED', 'CANCELLED'];
    return {
      result: { ticket: Object.fromEntries(statuses.map((status) => [status.toLowerCase(), count(status)])) },
    };
  },

  'POST /log/get_user_logs': ({ db, company, body }) => {
    const { startDate, endDate, language, limit, skip, searchText, level, source } = body;
    // Spreading a missing filter adds no key, so that field stays unrestricted. A `source` of
    // `[2]` becomes `['MOBILE']`, and a search without a `language` looks in the `tr` text.
    const { data } = runQuery(db, company, {
      model: 'LOG',
      where: {
        createdAt: { gte: startDate, lte: endDate },
        ...(level && { level: { in: level } }),
        ...(source && { source: { in: source.map((code: number) => sources[code - 1]) } }),
        ...(searchText && {
          message: { path: [language?.toLowerCase() || 'tr'], contains: searchText, mode: 'insensitive' },
        }),
      },
      orderBy: [{ createdAt: 'desc' }],
      skip,
      take: limit,
    });
    return {
      result: data.map(({ createdAt, level, source, message }) => ({
        // The log service sends UTC times without the `Z`.
        timestamp: createdAt.replace('Z', ''),
        level,
        source,
        message,
      })),
    };
  },
};
