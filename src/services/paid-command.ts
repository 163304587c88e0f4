import { isFinalRefusal } from '@/core/failure';
import { newUuid } from '@/platform/ids';
import { getUserId } from '@/store/auth.store';
import { listOf } from '@/store/stored-fields';
import { storedRecord } from '@/store/stored-record';

interface Keyed {
  idempotencyKey: string;
}

type Input<Request> = Omit<Request, 'idempotencyKey'>;

export type PaidOutcome<Answer> =
  | { outcome: 'answered'; answer: Answer }
  // Nothing was charged.
  | { outcome: 'refused'; error: unknown }
  // It may have been charged. The next run for the same subject sends the same request.
  | { outcome: 'unknown'; error: unknown };

/** Where the signed-in user's unsettled requests lie. */
export interface PaidJournal<Request> {
  list(): Request[];
  keep(request: Request): void;
  release(idempotencyKey: string): void;
}

interface RequestSchema<Request> {
  parse(value: unknown): Request;
  safeParse(value: unknown): { success: true; data: Request } | { success: false };
}

interface PaidCommandSetup<Request, Answer> {
  /** A name, or a journal of the feature's own where the stored key and format are fixed. */
  journal: string | PaidJournal<Request>;
  schema: RequestSchema<Request>;
  /** What is bought. While one request for it is unsettled, no second one is made. */
  subject(input: Input<Request>): string;
  /** With `isRepeat`, the server may know the key already: the place to look the order up first. */
  send(request: Request, attempt: { isRepeat: boolean }): Promise<Answer>;
  /** Whether a failure proves that nothing was charged. By default every 4xx but 401, 408 and 429. */
  isRefusal?(error: unknown): boolean;
  /** An answer that isn't the last word keeps its key until `release`. */
  isSettled?(answer: Answer): boolean;
  newKey?(input: Input<Request>): string;
}

function storedJournal<Request extends Keyed>(
  name: string,
  schema: RequestSchema<Request>,
): PaidJournal<Request> {
  const record = storedRecord({
    lifetime: 'user',
    key: (userId) => `paid-command.${name}.${userId}`,
    read: listOf(schema),
  });
  return {
    list: record.get,
    keep: (request) => record.update((requests) => [...requests, request]),
    release: (key) =>
      record.update((requests) => {
        const rest = requests.filter(({ idempotencyKey }) => idempotencyKey !== key);
        return rest.length > 0 ? rest : null;
      }),
  };
}

/** A request that moves money. Its key is on the device from before it is sent until its outcome is known. */
export function paidCommand<Request extends Keyed, Answer>(setup: PaidCommandSetup<Request, Answer>) {
  const { schema, subject, send, isRefusal = isFinalRefusal, isSettled, newKey = () => newUuid() } = setup;
  const journal = typeof setup.journal === 'string' ? storedJournal(setup.journal, schema) : setup.journal;
  const running = new Map<string, Promise<PaidOutcome<Answer>>>();

  async function attempt(userId: string, input: Input<Request>): Promise<PaidOutcome<Answer>> {
    const unsettled = journal.list().find((request) => subject(request) === subject(input));
    const request = unsettled ?? schema.parse({ ...input, idempotencyKey: newKey(input) });
    if (!unsettled) journal.keep(request);

    let result: PaidOutcome<Answer>;
    try {
      result = { outcome: 'answered', answer: await send(request, { isRepeat: Boolean(unsettled) }) };
    } catch (error) {
      result = { outcome: isRefusal(error) ? 'refused' : 'unknown', error };
    }
    if (getUserId() !== userId) return { outcome: 'unknown', error: new Error('The user has changed') };

    const isOver =
      result.outcome === 'answered' ? (isSettled?.(result.answer) ?? true) : result.outcome === 'refused';
    if (isOver) journal.release(request.idempotencyKey);
    return result;
  }

  return {
    /**
     * A second run while the first is under way shares its outcome. Rejects, with nothing sent, when nobody is
     * signed in, the input breaks its contract or the key can't be stored.
     */
    run(input: Input<Request>): Promise<PaidOutcome<Answer>> {
      const userId = getUserId();
      if (!userId) return Promise.reject(new Error('Nobody is signed in'));
      const flight = JSON.stringify([userId, subject(input)]);
      const outcome = running.get(flight) ?? attempt(userId, input).finally(() => running.delete(flight));
      running.set(flight, outcome);
      return outcome;
    },
    /** The signed-in user's requests without a known outcome, also those from before a restart. */
    unsettled: (): Request[] => journal.list(),
    /** For an outcome that was learnt another way. */
    release: (idempotencyKey: string): void => journal.release(idempotencyKey),
  };
}
