import { lookFor } from './lookFor';
import { isGone, type ServiceFailure, type ServiceResult } from './results';

type Creation = {
  /** Creates the record. Gives its id, or another text by which `onFound` knows what was created. */
  send: () => Promise<ServiceResult<string>>;
  /** Finds what `send` has created, in case its reply gets lost. Gives nothing if the backend doesn't answer. */
  search: () => Promise<string[] | undefined>;
  /** Runs in place of `send` if an earlier attempt has created the record: updates it, or sends nothing. */
  onFound: (created: string) => Promise<ServiceResult<string>>;
};

type Attempts = {
  /** What the attempts so far have created. */
  created?: string;
  /** The requests without a reply. The backend may store what they create at any time. */
  lost: { search: Creation['search']; failure: ServiceFailure }[];
};

/**
 * Returns a function that creates each record only once, however often the user tries again and whatever they change in
 * between. After a lost reply it looks for the record, and does so again before the next attempt. `key` tells the
 * records apart.
 */
export function creatingOnce() {
  const records = new Map<string, Attempts>();

  return async (key: string, { send, search, onFound }: Creation): Promise<ServiceResult<string>> => {
    const record: Attempts = records.get(key) ?? { lost: [] };
    records.set(key, record);

    /** Sets `created` if a lost request has created the record. Returns whether the backend has answered. */
    const look = async () => {
      const found = await lookFor(
        async () => {
          // All at the same time: one after the other, they would take too long on a slow network.
          const answers = await Promise.all(record.lost.map(({ search: find }) => find()));
          const created = answers.flatMap((answer) => answer ?? []);
          return created.length === 0 && answers.includes(undefined) ? undefined : created;
        },
        (created) => created.length > 0,
      );
      record.created = found?.at(-1);
      return found !== undefined;
    };
    const useFound = async (created: string): Promise<ServiceResult<string>> => {
      const result = await onFound(created);
      const unanswered = result.status === 'failed' && result.unanswered;
      return unanswered ? { ...result, unanswered: 'safeCreation' } : result;
    };

    const earlierLoss = record.lost.at(-1);
    if (!record.created && earlierLoss && !(await look())) return earlierLoss.failure;
    if (record.created) {
      const result = await useFound(record.created);
      if (!isGone(result)) return result;
      record.created = undefined;
    }

    const result = await send();
    if (result.status === 'succeed') {
      record.created = result.data;
      return result;
    }
    if (result.unanswered === 'creation')
      record.lost.push({ search, failure: { ...result, unanswered: 'safeCreation' } });
    const newestLoss = record.lost.at(-1);
    if (!newestLoss) return result;

    // The backend may have refused this request because it has stored an earlier one by now.
    const answered = await look();
    if (!record.created) return answered && result.unanswered !== 'creation' ? result : newestLoss.failure;
    // Only a record from an earlier attempt may lack what the user has changed since.
    return earlierLoss ? useFound(record.created) : { status: 'succeed', data: record.created };
  };
}
