import { lookFor } from './lookFor';
import { isGone, notSent, type ServiceFailure, type ServiceResult } from './results';

/** `content` is missing if nobody knows it. */
type Stored = { id: string; content?: string };

type Creation = {
  /** What the record is to contain, as a text. A stored one with another content needs an update. */
  content: string;
  /** Creates the record. Gives its id. */
  send: () => Promise<ServiceResult<string>>;
  /** Finds what `send` has created, in case its reply gets lost. Gives nothing if the backend doesn't answer. */
  search: () => Promise<Stored[] | undefined>;
  /** Runs in place of `send` once the record exists: updates it, or sends nothing. Gives its id. */
  onFound: (stored: Stored) => Promise<ServiceResult<string>>;
};

type Attempts = {
  created?: Stored;
  /** The searches for the requests without a reply, by content. The backend may store their records at any time. */
  lost: Map<string, Creation['search']>;
};

/** The backend hasn't answered the searches, so nobody knows whether the record exists. */
const unknown: ServiceFailure = { ...notSent, unanswered: 'safeCreation' };

/**
 * Returns a function that creates each record only once, however often the user tries again and whatever they change in
 * between. After a lost reply it looks for the record, and does so again before the next attempt. `key` tells the
 * records apart.
 */
export function creatingOnce() {
  const records = new Map<string, Attempts>();

  return async (
    key: string,
    { content, send, search, onFound }: Creation,
  ): Promise<ServiceResult<string>> => {
    const record: Attempts = records.get(key) ?? { lost: new Map() };
    records.set(key, record);

    /** Gives null if there is no record, and nothing if the backend doesn't answer. */
    const look = () =>
      lookFor<Stored | null>(
        async () => {
          // All at the same time: one after the other, they would take too long on a slow network.
          const answers = await Promise.all([...record.lost.values()].map((each) => each()));
          const [first] = answers.flatMap((answer) => answer ?? []);
          if (!first) return answers.includes(undefined) ? undefined : null;
          // The searches may find the same record and disagree on its content, and one without an answer might have
          // disagreed: then nobody knows which one was stored.
          const agree = answers.every((answer) => answer?.every((each) => each.content === first.content));
          return agree ? first : { id: first.id };
        },
        (found) => found !== null,
      );
    const update = async (stored: Stored): Promise<ServiceResult<string>> => {
      const result = await onFound(stored);
      const unanswered = result.status === 'failed' && result.unanswered;
      return unanswered ? { ...result, unanswered: 'safeCreation' } : result;
    };
    const use = async (stored: Stored): Promise<ServiceResult<string>> => {
      record.created = stored;
      // A needless update could arrive late and undo a newer one.
      return stored.content === content ? { status: 'succeed', data: stored.id } : update(stored);
    };

    if (!record.created && record.lost.size > 0) {
      const found = await look();
      if (found) return use(found);
      if (found === undefined) return unknown;
    }
    if (record.created) {
      const result = await update(record.created);
      if (!isGone(result)) return result;
      record.created = undefined;
    }

    const result = await send();
    if (result.status === 'succeed') {
      record.created = { id: result.data, content };
      return result;
    }
    const lost = result.unanswered === 'creation';
    if (lost) record.lost.set(content, search);
    if (record.lost.size === 0) return result;

    // The backend may have refused this request because it has stored an earlier one by now.
    const found = await look();
    if (found) return use(found);
    if (lost) return { ...result, unanswered: 'safeCreation' };
    return found === undefined ? unknown : result;
  };
}
