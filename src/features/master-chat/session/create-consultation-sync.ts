/*
 * Wraps the posting of a consultation sync in retries, a queue per session and a check that the
 * user is still the same. The returned function validates the input, notes the user and starts
 * behind the session's latest sync.
 */
import {
  type ConsultationStateResponse,
  consultationStateResponseSchema,
  type TextConsultationSyncRequest,
  textConsultationSyncRequestSchema,
} from '@orlavo/shared-types/billing';
import { masterChatSessionIdSchema } from '@orlavo/shared-types/master-chat';
import { mayPassLater } from '@/core/failure';
import type { Clock } from '@/core/time/clock';

/**
 * Attempts count from 0, so there are at most three posts, with pauses of 250 and 500 ms between
 * them.
 */
const LAST_ATTEMPT = 2;
const FIRST_PAUSE_MS = 250;

interface Dependencies {
  post(sessionId: string, body: TextConsultationSyncRequest): Promise<unknown>;
  getUserId(): string | undefined;
  clock: Pick<Clock, 'wait'>;
}

/** The syncs of one session go one after another, so that a reply is never reported before the question. */
export function createConsultationSync({ post, getUserId, clock }: Dependencies) {
  const latest = new Map<string, Promise<unknown>>();

  async function run(ownerId: string | undefined, send: () => Promise<unknown>) {
    const checkOwner = () => {
      if (getUserId() !== ownerId) throw new Error('Master chat consultation sync owner changed');
    };
    for (let attempt = 0; ; attempt++) {
      checkOwner();
      try {
        const answer = await send();
        checkOwner();
        return consultationStateResponseSchema.parse(answer);
      } catch (error) {
        // If the user changed during the post, this error replaces the original one and ends the
        // retries.
        checkOwner();
        if (attempt === LAST_ATTEMPT || !mayPassLater(error)) throw error;
      }
      await clock.wait(FIRST_PAUSE_MS * 2 ** attempt);
    }
  }

  return async (
    sessionId: string,
    request: TextConsultationSyncRequest = {},
  ): Promise<ConsultationStateResponse> => {
    const id = masterChatSessionIdSchema.parse(sessionId);
    const body = textConsultationSyncRequestSchema.parse(request);
    // Read when the sync is asked for, not when its turn comes, so a queued sync cannot run for
    // another user.
    const ownerId = getUserId();
    const start = () => run(ownerId, () => post(id, body));
    // Passing start for both outcomes lets the next sync run after a failed one.
    const sync = latest.get(id)?.then(start, start) ?? start();
    latest.set(id, sync);
    try {
      return await sync;
    } finally {
      // A later sync may have taken the entry; removing it then would break the queue.
      if (latest.get(id) === sync) latest.delete(id);
    }
  };
}
