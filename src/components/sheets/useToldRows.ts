import type { QueryResult, ServiceResult } from '@/core/backend/results';
import { useFailureSheet } from './useFailureSheet';

/** For `useLoad`: gives the rows of a query, or nothing after a sheet has said why. */
export function useToldRows(title?: string) {
  const failure = useFailureSheet({ title });
  return async <Row>(query: Promise<ServiceResult<QueryResult<Row>>>, wanted: () => boolean) => {
    const result = await query;
    const rows = result.status === 'succeed' ? result.data.result?.[0]?.data : undefined;
    if (!rows && wanted()) failure.show(result);
    return rows;
  };
}
