import { tessaron } from './client';
import { connect, newest, query, under } from './query';
import type { PremiseDocument } from './records';
import { call, type QueryResult } from './results';

export const _getPremiseDocuments = ({ customerId }: { customerId: string }) =>
  query<QueryResult<PremiseDocument>>('QORDA', 'FILE', {
    ...under(customerId, 'every premise'),
    ...newest,
    include: { premise: true, user: { select: { name: true } } },
  });

type NewDocument = { name: string; description: string; content: string; premiseId: string };

/** A file that is too large fails with the message "file", whatever the backend says. */
export async function _setNewDocument({ premiseId, ...file }: NewDocument) {
  const result = await call(() => tessaron.post('/files', { ...file, premise: connect(premiseId) }));
  if (result.status === 'failed' && result.error.code === 413) result.error.message = 'file';
  return result;
}

export const _deleteTheDocument = ({ documentId }: { documentId: string }) =>
  call(() => tessaron.delete(`/files/${documentId}`));
