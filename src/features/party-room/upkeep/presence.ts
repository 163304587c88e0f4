/*
 * Keeps the server and the driver informed of whether the user is there and looking at the app.
 * All three watchers follow the same activity source while a room is open: one decides who sends
 * the regular heartbeat, one makes up for lost time on return, and one passes the state to the
 * driver. Each gives up its subscription when it ends.
 */
import { getErrorMessage } from '@/core/failure';
import { logVoiceRoomDebug } from '../runtime/log';
import type { RoomContext, RoomState } from './room-context';
import { watcher } from './run-watchers';

const SEATED_EVERY_MS = 5000;
const AUDIENCE_EVERY_MS = 15_000;
/**
 * Waits after the first to the fourth failure. With every call failing, the attempts come at 0,
 * 0.5, 1.5, 3.5 and 7.5 s, and then no more.
 */
const FOREGROUND_RETRIES_MS = [500, 1000, 2000, 4000];

/** Keeps the user present in the room: by itself, and in the background through the driver where that has a service. */
export const heartbeats = (context: RoomContext) =>
  watcher(
    ({ open, accessToken, joins }: RoomState) =>
      open && [
        open.driver,
        open.roomId,
        open.isHost || open.ownSeat ? SEATED_EVERY_MS : AUDIENCE_EVERY_MS,
        accessToken,
        joins,
      ],
    ([driver, roomId, intervalMs, accessToken]) => {
      const { activity, clock } = context;
      let stopInterval = () => {};

      function follow() {
        // Stopped before the choice is made, so two intervals never run side by side and the
        // driver doesn't beat along with one.
        stopInterval();
        if (activity.isActive() || !accessToken || !context.hasHeartbeatService()) {
          driver.setBackgroundHeartbeat(null);
          stopInterval = clock.every(intervalMs, context.sendHeartbeat);
        } else {
          // The address is built from the access token, which is why a new token has to run this
          // watcher again.
          const websocketUrl = context.getRealtimeUrl(roomId, accessToken);
          driver.setBackgroundHeartbeat({ intervalMs, roomId, websocketUrl });
        }
      }

      follow();
      const unsubscribe = activity.subscribe(follow);
      return () => {
        unsubscribe();
        stopInterval();
        driver.setBackgroundHeartbeat(null);
      };
    },
  );

/** What was missed in the background is asked for at once. */
export const returnToForeground = (context: RoomContext) =>
  watcher(
    ({ open }: RoomState) => open && [open.roomId],
    () => {
      const { activity } = context;
      let wasActive = activity.isActive();
      return activity.subscribe(() => {
        // Only the step from inactive to active counts; a repeated notice of being active sends
        // nothing.
        const isBack = activity.isActive() && !wasActive;
        wasActive = activity.isActive();
        if (!isBack) return;
        context.sendHeartbeat();
        context.reconnectChat({ onlyWhenDisconnected: true });
      });
    },
  );

/** A host's camera pauses while the app is out of sight. */
export const appActivity = (context: RoomContext) =>
  watcher(
    ({ open, joins }: RoomState) => open && [open.driver, open.roomId, open.envelope.rtcRole, joins],
    ([driver, roomId]) => {
      const { activity, clock } = context;
      let cancelRetry = () => {};

      function tell(failures = 0) {
        // A change of activity makes a waiting retry pointless, and the new call starts counting
        // failures from zero.
        cancelRetry();
        const isActive = activity.isActive();
        try {
          driver.setAppActive(isActive);
        } catch (error) {
          logVoiceRoomDebug('runtime:rtc:app-state:failed', {
            error: getErrorMessage(error),
            roomId,
            isActive,
          });
          const delay = FOREGROUND_RETRIES_MS[failures];
          // Past the end of the list the delay is undefined, which ends the retries. A failure in
          // the background isn't retried.
          if (isActive && delay) cancelRetry = clock.at(clock.now() + delay, () => tell(failures + 1));
        }
      }

      tell();
      const unsubscribe = activity.subscribe(() => tell());
      return () => {
        unsubscribe();
        cancelRetry();
      };
    },
  );
