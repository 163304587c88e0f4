/*
 * Gathers lookups of single ids into batches and gives each caller the answer for its own id. An
 * id enters `open` and `waiting`; a timer then calls `send`, which takes the first ids out of
 * `waiting`, fetches them, settles their requests and arms the next timer. An id stays in `open`
 * until it is settled, which lets later callers share the request. One batch runs at a time.
 */
import {
  LIVE_PROFILES_LOOKUP_LIMIT,
  type LiveStreamingProfileResponse,
  type LiveStreamingProfilesLookupResponse,
} from '@orlavo/shared-types/live-streaming';
import { type Clock, systemClock } from '@/core/time/clock';

const SPACING_MS = 1100;

interface Request {
  answer: Promise<LiveStreamingProfileResponse>;
  settle(result: LiveStreamingProfileResponse | Error): void;
}

/** Asks for single people, who travel together in batches. */
export function createLiveProfileLookup(
  fetchBatch: (providerUserIds: string[]) => Promise<LiveStreamingProfilesLookupResponse>,
  clock: Clock = systemClock,
) {
  const open = new Map<string, Request>();
  const waiting = new Set<string>();
  let nextAt = 0;
  let isInFlight = false;
  let disarm: (() => void) | null = null;

  function schedule() {
    if (!isInFlight && !disarm && waiting.size > 0) disarm = clock.at(nextAt, send);
  }

  async function send() {
    const ids = [...waiting].slice(0, LIVE_PROFILES_LOOKUP_LIMIT);
    // Holds the requests themselves, since an id may be cancelled and asked for again before the
    // answer comes.
    const batch = ids.map((id) => ({ id, request: open.get(id) }));
    for (const id of ids) waiting.delete(id);
    disarm = null;
    isInFlight = true;
    // Counted from the start of the batch: after one that took 500 ms another 600 ms pass, after
    // one of 2 s none.
    nextAt = clock.now() + SPACING_MS;
    // A failure becomes a value, so the loop below still settles the whole batch and `isInFlight`
    // is cleared. Left as a rejection, it would hold up all later batches.
    const found = await fetchBatch(ids).catch((error) =>
      error instanceof Error ? error : new Error('Profile lookup failed'),
    );
    for (const { id, request } of batch) {
      const profile =
        found instanceof Error ? found : found.profiles.find((one) => one.providerUserId === id);
      request?.settle(profile instanceof Error ? profile : { profile: profile ?? null });
    }
    isInFlight = false;
    schedule();
  }

  /** Whoever asks for somebody who is being looked up already shares that look, also its cancellation. */
  return function lookUp(id: string, signal?: AbortSignal): Promise<LiveStreamingProfileResponse> {
    const running = open.get(id);
    if (running) return running.answer;

    const request = {} as Request;
    request.answer = new Promise((resolve, reject) => {
      request.settle = (result) => {
        // Lets a request settle once, and keeps a late answer from removing a newer request for
        // the same id.
        if (open.get(id) !== request) return;
        open.delete(id);
        waiting.delete(id);
        signal?.removeEventListener('abort', cancel);
        if (result instanceof Error) reject(result);
        else resolve(result);
      };
    });
    function cancel() {
      request.settle(Object.assign(new Error('Profile lookup cancelled'), { name: 'AbortError' }));
      // The timer stays while others wait for it.
      if (waiting.size > 0) return;
      disarm?.();
      disarm = null;
    }

    // Has to come before the abort check, since `settle` ignores a request that isn't in `open`. A
    // signal that is already aborted fires no event, so it is cancelled directly.
    open.set(id, request);
    waiting.add(id);
    if (signal?.aborted) cancel();
    else {
      signal?.addEventListener('abort', cancel, { once: true });
      schedule();
    }
    return request.answer;
  };
}
