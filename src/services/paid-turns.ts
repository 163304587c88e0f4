import { withWindowLock } from '@/platform/window-lock';
import { getUserId } from '@/store/auth.store';
import { listOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';

interface Keyed {
  idempotencyKey: string;
}

interface RequestSchema<Request> {
  safeParse(value: unknown): { success: true; data: Request } | { success: false };
}

/** More windows than anybody presses Buy in at once. */
const MOST_REMEMBERED = 5;

/**
 * Orders of one kind are made in one window at a time. Whoever had to wait, or still doesn't know an outcome, is given
 * what another window has settled meanwhile: its key brings this one the same answer.
 */
export function paidTurns<Request extends Keyed>(name: string, schema: RequestSchema<Request>) {
  const settled = storedRecord({
    lifetime: 'session',
    key: `paid-command.${name}.settled`,
    read: listOf(schema),
  });

  /** What this window has asked for, and hasn't heard the outcome of. */
  const unheard = new Set<string>();
  const isUnheard = ({ idempotencyKey }: Request) => unheard.has(idempotencyKey);

  const settledKeys = () => new Set(settled.get().map(({ idempotencyKey }) => idempotencyKey));

  return {
    /** For whoever takes several turns for one press: all that is settled from the press on is news to each. */
    settledKeys,
    /** Rejects, with nothing done, when somebody else has signed in before its turn came. */
    take<Result>(
      work: (settledMeanwhile: Request[]) => Promise<Result>,
      known = settledKeys(),
    ): Promise<Result> {
      const userId = getUserId();
      const isNews = (request: Request) => isUnheard(request) || !known.has(request.idempotencyKey);
      return withWindowLock(`paid.${name}`, async () => {
        if (getUserId() !== userId) throw new Error('The user has changed');
        return work(settled.get().filter(isNews));
      });
    },
    /** To be called before the request is sent. */
    noteAsked({ idempotencyKey }: Request): void {
      unheard.add(idempotencyKey);
    },
    /** From now on, another window that settles the request has no news for this one. */
    noteHeard(key: string): void {
      unheard.delete(key);
    },
    /** Tells when another window has settled an order. */
    watchOthers: settled.subscribe,
    /** What another window has settled, and this one still asks about. */
    settledElsewhere: (): Request[] => settled.get().filter(isUnheard),
    /** To be called before the request leaves the device's journal. */
    noteSettled(request: Request): void {
      const isOther = ({ idempotencyKey }: Request) => idempotencyKey !== request.idempotencyKey;
      unheard.delete(request.idempotencyKey);
      try {
        settled.update((requests) => [...requests.filter(isOther), request].slice(-MOST_REMEMBERED));
      } catch {
        // A full device remembers nothing for other windows.
      }
    },
  };
}
