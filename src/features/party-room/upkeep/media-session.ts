/*
 * Joins the driver to the channel of the open room, retries while the call throws, and passes
 * later changes of token, role or seat on to it. Both watchers meet in the context's media object:
 * the first puts it there and removes it, the second uses it only once it has joined, and recovery
 * can leave and join through it too.
 */
import { getErrorMessage } from '@/core/failure';
import { logVoiceRoomDebug } from '../runtime/log';
import type { RoomContext, RoomState } from './room-context';
import { watcher } from './run-watchers';

const RETRY_AFTER_MS = 1000;

/**
 * Stays in the room's media channel for as long as the room is open. Another window that enters the room has the
 * channel, until the user goes on in this one.
 */
export const mediaSession = (context: RoomContext) =>
  watcher(
    ({ open, takeoverReturns }: RoomState) =>
      open && [open.driver, open.roomId, open.sessionKey, takeoverReturns],
    ([driver, roomId]) => {
      const { clock } = context;
      let cancelRetry = () => {};

      const media = {
        isJoined: false,
        join() {
          // An explicit join replaces a waiting retry, so the two can't both reach the driver.
          cancelRetry();
          // The envelope is read at each attempt, so a retry uses the newest token.
          const envelope = context.getOpenRoom()?.envelope;
          if (context.media !== media || !envelope) return;
          const { rtcRole, selfRtcUid, snapshot } = envelope;
          const { channelName } = snapshot.room;
          logVoiceRoomDebug('runtime:rtc:join:start', { channelName, roomId, rtcRole, selfRtcUid });
          try {
            driver.join(envelope);
          } catch (error) {
            media.isJoined = false;
            logVoiceRoomDebug('runtime:rtc:join:retry', { error: getErrorMessage(error), roomId });
            // The function is handed over without its object, which works because it refers to
            // media and not to this.
            cancelRetry = clock.at(clock.now() + RETRY_AFTER_MS, media.join);
            return;
          }
          logVoiceRoomDebug('runtime:rtc:join:called', { roomId });
          // Means that the call didn't throw. A connection that fails later shows in the store's
          // connection state.
          media.isJoined = true;
          context.onMediaJoined();
        },
        leave() {
          cancelRetry();
          media.isJoined = false;
          logVoiceRoomDebug('runtime:rtc:leave', { roomId });
          driver.leave();
        },
      };
      context.media = media;
      media.join();
      return () => {
        // Cleared before leaving, so that a late join finds itself replaced and gives up.
        context.media = null;
        media.leave();
      };
    },
  );

/** Tells the driver of a new token, another role, and a seat that was muted. */
export const mediaInStep = (context: RoomContext) =>
  watcher(
    ({ open }: RoomState) =>
      open && [
        open.driver,
        open.sessionKey,
        open.envelope.rtcToken,
        open.envelope.rtcRole,
        open.ownSeat?.seatIndex,
        open.ownSeat?.muted,
        open.ownSeat?.hostMuted,
      ],
    ([driver]) => {
      const { media } = context;
      const room = context.getOpenRoom();
      // Nothing is lost before the join, which passes the current envelope itself.
      if (!media?.isJoined || !room) return undefined;
      try {
        driver.syncEnvelope(room.envelope);
      } catch (error) {
        logVoiceRoomDebug('runtime:rtc:sync:retry', { error: getErrorMessage(error), roomId: room.roomId });
        media.join();
      }
      return undefined;
    },
  );
