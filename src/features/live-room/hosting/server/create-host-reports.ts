/*
 * Sends two kinds of statistics event without letting their failures reach the caller. An entry is
 * noted first and stays in the closure until a send succeeds, so each `reportEntry` is another
 * attempt with the same request id. The ending report is one shared promise with a deadline.
 */
import type { LiveRoomStatisticsEventRequest } from '@orlavo/shared-types/live-streaming';
import type { Clock } from '@/core/time/clock';
import type { LiveEntryKind } from '../live-page-business';
import type { LiveRoomIdentity } from './live-room-flow';
import { sendWithin } from './send-within';

const BEFORE_END_DEADLINE_MS = 3000;

export interface HostReportsPorts {
  statisticsEvent(
    roomId: string,
    event: LiveRoomStatisticsEventRequest,
    signal?: AbortSignal,
  ): Promise<unknown>;
  makeRequestId(): string;
  clock: Clock;
}

/** What the server's statistics hear of the host: their entry, and that they are about to end the room. */
export function createHostReports({ statisticsEvent, makeRequestId, clock }: HostReportsPorts) {
  let entry: { requestId: string; entryKind: 'initial' | 'reentry'; isSending: boolean } | null = null;
  let ending: Promise<void> | null = null;

  async function sendEnding({ roomId, sessionId }: LiveRoomIdentity) {
    const event = { sessionId, requestId: makeRequestId(), kind: 'before_end' as const };
    const limit = { clock, milliseconds: BEFORE_END_DEADLINE_MS, code: 'ETIMEDOUT' };
    // A timeout and a refusal are both swallowed, so the end of the room never depends on
    // statistics.
    await sendWithin(limit, (signal) => statisticsEvent(roomId, event, signal)).catch(() => {});
    ending = null;
  }

  return {
    noticeEntry(entryKind: LiveEntryKind) {
      // A reused entry is not reported, and it also drops an earlier one that is still unsent.
      entry = entryKind === 'reused' ? null : { requestId: makeRequestId(), entryKind, isSending: false };
    },

    /** With each run, until it has arrived. */
    async reportEntry({ roomId, sessionId }: LiveRoomIdentity, isCurrent: () => boolean) {
      // Compared again after the wait, so that a late success can't erase an entry noted
      // meanwhile.
      const own = entry;
      if (!own || own.isSending) return;
      const { requestId, entryKind } = own;
      own.isSending = true;
      try {
        await statisticsEvent(roomId, { sessionId, requestId, kind: 'host_entered', entryKind });
        if (isCurrent() && entry === own) entry = null;
      } catch {
        // The next run sends it again.
      }
      own.isSending = false;
    },

    /** Takes 3 seconds at most, and never fails. */
    reportEnding(identity: LiveRoomIdentity): Promise<void> {
      // Callers during a send share it; one that comes after it has settled sends a new event.
      ending ??= sendEnding(identity);
      return ending;
    },
  };
}
