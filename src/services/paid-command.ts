import { getErrorCode, isFinalRefusal } from '@/core/failure';
import { newUuid } from '@/platform/ids';
import { NotStoredError } from '@/platform/key-value-store';
import { getUserId } from '@/store/auth.store';
import { listOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';
import { paidTurns } from './paid-turns';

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
  /** Throws where the device can't store it, so that nothing is sent. */
  keep(request: Request): void;
  release(idempotencyKey: string): void;
}

interface RequestSchema<Request> {
  parse(value: unknown): Request;
  safeParse(value: unknown): { success: true; data: Request } | { success: false };
}

interface PaidCommandSetup<Request, Answer> {
  name: string;
  /** A store of the feature's own, where the stored key and format are fixed. */
  journal?: PaidJournal<Request>;
  schema: RequestSchema<Request>;
  /** What is bought. While one request for it is unsettled, no second one is made. */
  subject(input: Input<Request>): string;
  send(request: Request): Promise<Answer>;
  /**
   * What has become of a request that was sent before: null where the server knows nothing of it, so that it is sent
   * again. Without it, the request always is.
   */
  find?(request: Request): Promise<Answer | null>;
  /** Refusals after which an order may stand under the key all the same. */
  openCodes?: readonly string[];
  /** An answer that isn't the last word keeps its key until `release`. */
  isSettled?(answer: Answer): boolean;
  /** Nor does the last word let go of its key before `release`: the user has still to see what it brought. */
  staysUntilSeen?: boolean;
  newKey?(input: Input<Request>): string;
}

/** For `find` and `send`: the order itself says that it was refused, or nothing can be ordered. */
export class OrderRefused extends Error {
  constructor(readonly code: string) {
    super(code);
  }
}

/** Whether a failure proves that nothing was charged. After one of the open codes, an order may stand under the key. */
export const isPaidRefusal = (error: unknown, openCodes: readonly string[] = []): boolean =>
  error instanceof OrderRefused ||
  error instanceof NotStoredError ||
  (isFinalRefusal(error) && !openCodes.includes(getErrorCode(error) ?? ''));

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
    keep: (request) => record.setForSure([...record.get(), request]),
    release: (key) =>
      record.update((requests) => {
        const rest = requests.filter(({ idempotencyKey }) => idempotencyKey !== key);
        return rest.length > 0 ? rest : null;
      }),
  };
}

/** A request that moves money. Its key is on the device from before it is sent until its outcome is known. */
export function paidCommand<Request extends Keyed, Answer>(setup: PaidCommandSetup<Request, Answer>) {
  const { name, schema, subject, send, find, openCodes = [], newKey = () => newUuid() } = setup;
  const { isSettled = () => true, staysUntilSeen = false } = setup;
  const journal = setup.journal ?? storedJournal(name, schema);
  const turns = paidTurns(name, schema);
  const running = new Map<string, Promise<PaidOutcome<Answer>>>();

  const isRefusal = (error: unknown) => isPaidRefusal(error, openCodes);

  async function sendAgain(request: Request): Promise<Answer> {
    const found = await find?.(request).catch((cause: unknown) => {
      if (cause instanceof OrderRefused) throw cause;
      // Whatever its status: who refuses to tell of an order doesn't refuse the order.
      throw new Error('Not known yet', { cause });
    });
    return found ?? send(request);
  }

  const unsettled = () => [...journal.list(), ...turns.settledElsewhere()];

  function release(key: string) {
    const request = unsettled().find(({ idempotencyKey }) => idempotencyKey === key);
    if (request) turns.noteSettled(request);
    journal.release(key);
  }

  async function attempt(
    userId: string,
    input: Input<Request>,
    settledMeanwhile: Request[],
  ): Promise<PaidOutcome<Answer>> {
    const isAsked = (request: Request) => subject(request) === subject(input);
    const kept = journal.list().find(isAsked);
    const earlier = kept ?? settledMeanwhile.find(isAsked);
    const request = earlier ?? schema.parse({ ...input, idempotencyKey: newKey(input) });
    if (!kept) journal.keep(request);
    turns.noteAsked(request);

    let result: PaidOutcome<Answer>;
    try {
      result = { outcome: 'answered', answer: await (earlier ? sendAgain(request) : send(request)) };
    } catch (error) {
      result = { outcome: isRefusal(error) ? 'refused' : 'unknown', error };
    }
    if (getUserId() !== userId) return { outcome: 'unknown', error: new Error('The user has changed') };

    const { idempotencyKey: key } = request;
    if (result.outcome === 'refused') release(key);
    if (result.outcome === 'answered' && isSettled(result.answer)) {
      if (staysUntilSeen) turns.noteHeard(key);
      else release(key);
    }
    return result;
  }

  return {
    /**
     * A second run while the first is under way shares its outcome, in another window too. Rejects, with nothing sent,
     * when nobody is signed in, the input breaks its contract or the key can't be stored.
     */
    run(input: Input<Request>): Promise<PaidOutcome<Answer>> {
      const userId = getUserId();
      if (!userId) return Promise.reject(new Error('Nobody is signed in'));
      const flight = JSON.stringify([userId, subject(input)]);
      const outcome =
        running.get(flight) ??
        turns
          .take((settledMeanwhile) => attempt(userId, input, settledMeanwhile))
          .finally(() => running.delete(flight));
      running.set(flight, outcome);
      return outcome;
    },
    /** Whether a failure proves that nothing was charged. */
    isRefusal,
    /** Tells when another window has settled a request. */
    watchOthers: turns.watchOthers,
    /** The signed-in user's requests without a known outcome, also those from before a restart. */
    unsettled,
    /** For an outcome that was learnt another way, or has been seen. */
    release,
  };
}
