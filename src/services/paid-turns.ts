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
 * Orders of one kind are made in one window at a time. Whoever had to wait is given what was settled meanwhile: both
 * windows were pressed for the same thing, and its key brings the second one the same answer.
 */
export function paidTurns<Request extends Keyed>(name: string, schema: RequestSchema<Request>) {
  const settled = storedRecord({
    lifetime: 'session',
    key: `paid-command.${name}.settled`,
    read: listOf(schema),
  });

  return {
    /** Rejects, with nothing done, when somebody else has signed in before its turn came. */
    take<Result>(work: (settledMeanwhile: Request[]) => Promise<Result>): Promise<Result> {
      const userId = getUserId();
      const known = new Set(settled.get().map(({ idempotencyKey }) => idempotencyKey));
      return withWindowLock(`paid.${name}`, async () => {
        if (getUserId() !== userId) throw new Error('The user has changed');
        return work(settled.get().filter(({ idempotencyKey }) => !known.has(idempotencyKey)));
      });
    },
    /** To be called before the request leaves the device's journal. */
    noteSettled(request: Request): void {
      try {
        settled.update((requests) => [...requests, request].slice(-MOST_REMEMBERED));
      } catch {
        // A full device remembers nothing for other windows.
      }
    },
  };
}
