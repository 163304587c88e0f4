/*
 * Replaces the media token of the open room before it expires. A timer leads to `refresh`, which
 * fetches an envelope in the user's present role and stores it. A changed token makes the watcher
 * start a new run with a new timer.
 */
import { logVoiceRoomDebug, logVoiceRoomError } from '../runtime/log';
import { fetchFreshEnvelope, type RoomContext, type RoomState, renewEnvelope } from './room-context';
import { watcher } from './run-watchers';

const MINUTE_MS = 60_000;
const RETRY_AFTER_MS = 30_000;

/** At four fifths of its life, a short one a minute before its end, and none within its first minute. */
export function resolveRtcTokenRefreshDelayMs(expiresInSeconds: number): number {
  // 3600 s gives 48 minutes. For 240 s, four fifths would be 192 s, but the limit of 180 s wins;
  // 30 s still waits the full minute.
  const lifetimeMs = expiresInSeconds * 1000;
  const latest = Math.max(MINUTE_MS, lifetimeMs - MINUTE_MS);
  return Math.min(latest, Math.max(MINUTE_MS, Math.floor(lifetimeMs * 0.8)));
}

/** Whoever brings a new token starts its time. */
export const tokenRefresh = (context: RoomContext) =>
  watcher(
    ({ open }: RoomState) => open && [open.roomId, open.sessionKey, open.envelope.rtcToken],
    ([roomId]) => {
      const { clock } = context;
      let isOver = false;
      let cancel = () => {};

      function schedule() {
        const expiresInSeconds = context.getOpenRoom()?.envelope.expiresInSeconds;
        if (isOver || !expiresInSeconds) return;
        const delayMs = resolveRtcTokenRefreshDelayMs(expiresInSeconds);
        logVoiceRoomDebug('runtime:rtc:token-refresh:schedule', { delayMs, expiresInSeconds, roomId });
        cancel = clock.at(clock.now() + delayMs, refresh);
      }

      async function refresh() {
        const envelope = context.getOpenRoom()?.envelope;
        if (!envelope) return;
        try {
          const answer = await fetchFreshEnvelope(context, envelope);
          if (isOver) return;
          renewEnvelope(answer);
          // Matters when the answer carries the same token: the inputs are then unchanged and no
          // new run would set the timer. Otherwise `isOver` stops it.
          schedule();
        } catch (error) {
          if (isOver) return;
          logVoiceRoomError('runtime:rtc:token-refresh:failure', error, { roomId });
          // Repeats every 30 seconds until a fetch succeeds or the run ends.
          cancel = clock.at(clock.now() + RETRY_AFTER_MS, refresh);
        }
      }

      schedule();
      return () => {
        isOver = true;
        cancel();
      };
    },
  );
