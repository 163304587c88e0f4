/*
 * Queues sentences under the current grant and sends them in batches, one at a time. A sentence is
 * checked for age, lease and repetition when it enters, and its age again when a batch is taken
 * and before each attempt. The queue and the remembered keys belong to one lease: another lease,
 * or none, empties both. A batch that can't be delivered is dropped, not queued again.
 */
import {
  type LiveInteractionTranscriptItem,
  type LiveInteractionTranscriptRequest,
  type LiveInteractionV2ErrorCode,
  utf8Length,
} from '@orlavo/shared-types/live-streaming';
import { getErrorCode } from '@/core/failure';
import { type Grant, isSameLease, leaseOf } from './create-collector-lease';

const MOST_WAITING = 100;
const MOST_REMEMBERED = 1000;
const BATCH_ITEMS = 10;
const BATCH_BYTES = 19_456;
const STALE_AFTER_MS = 10_000;
const CLOCKS_DIFFER_MS = 5000;
const ATTEMPTS = 3;

/** The server has taken back the lease. */
const LEASE_REFUSALS: readonly (string | undefined)[] = [
  'INTERACTION_LEASE_EXPIRED',
  'INTERACTION_CONTEXT_RESET',
  'INTERACTION_NOT_ALLOWED',
  'INTERACTION_SESSION_STALE',
] satisfies LiveInteractionV2ErrorCode[];

interface UploaderPorts {
  /** By the transcriber's clock. */
  now: () => number;
  wallNow: () => number;
  send: (request: LiveInteractionTranscriptRequest) => Promise<unknown>;
}

/** Brings the host's finished sentences to the server, while they are fresh and the lease holds. */
export function createTranscriptUploader({ now, wallNow, send }: UploaderPorts) {
  let grant: Grant | null = null;
  let waiting: LiveInteractionTranscriptItem[] = [];
  const seen = new Set<string>();
  let requestSequence = 0;
  let isSending = false;

  const ageOf = ({ capturedAt }: LiveInteractionTranscriptItem) => wallNow() - capturedAt;
  const isStale = (item: LiveInteractionTranscriptItem) => ageOf(item) > STALE_AFTER_MS;

  // A renewal keeps the same lease and epochs, so only the deadline moves and the waiting
  // sentences stay.
  function authorize(next: Grant | null) {
    if (!isSameLease(grant, next)) {
      waiting = [];
      seen.clear();
    }
    grant = next;
  }

  function takeBatch(lease: ReturnType<typeof leaseOf>) {
    const items: LiveInteractionTranscriptItem[] = [];
    waiting = waiting.filter((item) => !isStale(item));
    while (items.length < BATCH_ITEMS) {
      const [next] = waiting;
      if (!next) break;
      // Measured over the whole request in UTF-8 bytes, since text such as Thai takes several
      // bytes a character.
      const fits =
        utf8Length(JSON.stringify({ ...lease, requestSequence, items: [...items, next] })) <= BATCH_BYTES;
      // A full batch leaves the sentence for the next one. A sentence too long even alone is
      // shifted out and dropped, or it would block the queue for good.
      if (!fits && items.length > 0) break;
      waiting.shift();
      if (fits) items.push(next);
    }
    return items;
  }

  async function deliver(request: LiveInteractionTranscriptRequest, batchGrant: Grant) {
    for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
      // Checked before each attempt, as the lease may have changed during the last. The deadline
      // is that of the grant the batch was taken under.
      if (!isSameLease(batchGrant, grant) || now() >= batchGrant.deadline || request.items.some(isStale))
        return;
      try {
        await send(request);
        return;
      } catch (error) {
        // Other failures are tried again at once with the same sequence number, three attempts in
        // all.
        if (!LEASE_REFUSALS.includes(getErrorCode(error))) continue;
        // A newer lease has nothing to do with it.
        if (isSameLease(batchGrant, grant)) authorize(null);
        return;
      }
    }
  }

  return {
    authorize,

    enqueue(item: LiveInteractionTranscriptItem) {
      if (!grant || now() >= grant.deadline || isStale(item) || ageOf(item) < -CLOCKS_DIFFER_MS) return;
      if (item.capturedAt < grant.authorizedAt || item.sourceLanguage !== grant.sourceLanguage) return;
      const key = `${item.taskGeneration}:${item.segmentId}`;
      if (seen.has(key)) return;
      seen.add(key);
      // A Set keeps the order of insertion, so its first key is the oldest: the 1001st pushes out
      // the first.
      const [oldest] = seen;
      if (seen.size > MOST_REMEMBERED && oldest !== undefined) seen.delete(oldest);
      // Beyond 100 the oldest sentences give way to the newest.
      waiting = [...waiting, item].slice(-MOST_WAITING);
    },

    /** Sends one batch at most, and never rejects. */
    async flush() {
      if (isSending) return;
      if (!grant || now() >= grant.deadline) return authorize(null);
      const lease = leaseOf(grant);
      const items = takeBatch(lease);
      if (items.length === 0) return;
      isSending = true;
      requestSequence += 1;
      await deliver({ ...lease, requestSequence, items }, grant);
      isSending = false;
    },
  };
}
