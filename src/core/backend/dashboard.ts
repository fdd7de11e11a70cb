import { tessaron } from './client';
import { query, type QueryRequest } from './query';
import { call, type RecordResult } from './results';

/** How many records of a kind the signed-in account sees. */
const count = (model: string, relations?: QueryRequest['relations']) =>
  query<RecordResult<{ count: number }>>('QORDA', model, relations && { relations });

export const _getCustomerCount = () => count('CUSTOMER');
export const _getPremiseCount = () => count('PREMISE', [{ model: 'CUSTOMER' }]);
export const _getDeviceCount = () => count('DEVICE', [{ model: 'CUSTOMER' }, { model: 'PREMISE' }]);

type ReportedStatus = 'new' | 'planned' | 'approved' | 'resolved' | 'closed';
/** The number of tickets of the past month by status. The backend may leave out a status without tickets. */
export type TechnicalReport = Partial<Record<ReportedStatus, number>>;

export function _getTechnicalReport() {
  const endDate = new Date();
  const startDate = new Date(endDate);
  startDate.setMonth(startDate.getMonth() - 1);
  return call<{ result?: { ticket?: TechnicalReport } }>(() =>
    tessaron.post('/integrators/report', { startDate, endDate }),
  );
}
