import { ErrorLogger } from '@/core/reporting/log';
import { tessaron } from './client';
import { timeouts } from './exchange';
import { connect, newest, query, under } from './query';
import type { PremiseDocument } from './records';
import { create, remove, type QueryResult } from './results';

export const _getPremiseDocuments = ({ customerId }: { customerId: string }) =>
  query<QueryResult<PremiseDocument>>('QORDA', 'FILE', {
    ...under(customerId, 'every premise'),
    ...newest,
    include: { premise: true, user: { select: { name: true } } },
  });

type NewDocument = { name: string; description?: string; content: string; premiseId: string };

/** A file that is too large fails with the message "file", whatever the backend says. */
export async function _setNewDocument({ premiseId, ...file }: NewDocument) {
  const result = await create('/files', { ...file, premise: connect(premiseId) }, timeouts.file);
  if (result.status === 'failed' && result.error.code === 413) result.error.message = 'file';
  return result;
}

export const _deleteTheDocument = ({ documentId }: { documentId: string }) => remove(`/files/${documentId}`);

/** The file of a document as Base64 text, or nothing if the download fails. */
export async function _downloadTheDocument({
  documentId,
}: {
  documentId: string;
}): Promise<string | undefined> {
  try {
    return (await tessaron.download(`/files/download/${encodeURIComponent(documentId)}`))?.data || undefined;
  } catch (error) {
    ErrorLogger('download the document', error);
    return undefined;
  }
}
