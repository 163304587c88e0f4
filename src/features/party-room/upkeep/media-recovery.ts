/*
 * Watches the store's connection state while a room is open and, once it reads failed, takes the
 * media session through leave, pause, fresh envelope and join. It borrows the session object from
 * the shared context and runs one recovery at a time. Ending the watcher aborts the signal, which
 * is checked before a late answer can touch the room.
 */
import { logVoiceRoomDebug, logVoiceRoomError } from '../runtime/log';
import { useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { fetchFreshEnvelope, type RoomContext, type RoomState, renewEnvelope } from './room-context';
import { watcher } from './run-watchers';

const PAUSE_MS = 1000;

/** After a failed connection: leaves, and joins again with a fresh token. */
export const mediaRecovery = (context: RoomContext) =>
  watcher(
    ({ open }: RoomState) => open && [open.roomId, open.sessionKey],
    ([roomId]) => {
      const { clock } = context;
      const end = new AbortController();
      const { signal } = end;
      let isRecovering = false;

      async function recover() {
        // The driver is still telling of its failure.
        await Promise.resolve();
        const { media } = context;
        if (signal.aborted || !media) return;
        logVoiceRoomDebug('runtime:rtc:async-join:retry', { roomId });
        media.leave();
        await clock.wait(PAUSE_MS, signal);
        // Read again after the pause, since the room may have closed or its envelope changed in
        // that second.
        const room = context.getOpenRoom();
        if (!room) return;
        try {
          const answer = await fetchFreshEnvelope(context, room.envelope);
          // Another session joins by itself.
          if (!signal.aborted) renewEnvelope(answer);
        } catch (error) {
          if (signal.aborted) return;
          logVoiceRoomError('runtime:rtc:pre-retry-refresh:failure', error, { roomId });
          await clock.wait(PAUSE_MS, signal);
        }
        // Also reached when the refresh failed: after a second pause the join goes ahead with the
        // envelope at hand.
        if (!signal.aborted) media.join();
      }

      const follow = () => {
        // The store reports changes of any kind, so this runs often, and a failure repeated during
        // a recovery must not start another.
        if (isRecovering || useVoiceRoomRuntimeStore.getState().rtcConnectionState !== 'failed') return;
        isRecovering = true;
        recover()
          .catch(() => {})
          .finally(() => {
            isRecovering = false;
          });
      };
      const unsubscribe = useVoiceRoomRuntimeStore.subscribe(follow);
      // Catches a failure that was in the store before the subscription began.
      follow();
      return () => {
        unsubscribe();
        end.abort();
      };
    },
  );
