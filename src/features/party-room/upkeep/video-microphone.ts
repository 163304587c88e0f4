/*
 * Sends the local microphone state to the user's seat whenever the two differ in a connected video
 * room. A successful answer updates the snapshot, the difference disappears and the watcher rests.
 */
import { logVoiceRoomError } from '../runtime/log';
import { updateActiveVoiceRoomSnapshot } from '../runtime/room';
import type { RoomContext, RoomState } from './room-context';
import { watcher } from './run-watchers';

/**
 * Three pauses allow four sends. After the fourth failure the index is past the end, and nothing
 * is sent until the watched inputs change.
 */
const RETRIES_MS = [1000, 3000, 10_000];

/** In a video room the microphone's own switch leads, and the seat follows it. Only the host's mute is stronger. */
export const videoMicrophone = (context: RoomContext) =>
  watcher(
    ({ open }: RoomState) => {
      if (open?.mediaMode !== 'video' || open.connectionState !== 'connected') return null;
      const { engineReady, microphoneMuted } = context.videoMedia.getState();
      const { ownSeat, envelope, roomId, driver } = open;
      const isBroadcaster = envelope.rtcRole === 'broadcaster';
      if (!engineReady || !isBroadcaster || !ownSeat || ownSeat.muted === microphoneMuted) return null;
      return [driver, roomId, ownSeat.seatIndex, ownSeat.hostMuted, microphoneMuted];
    },
    ([driver, roomId, seatIndex, isHostMuted, isMuted]) => {
      // Here nothing goes to the server: the driver is silenced, and the host's mute stands.
      if (isHostMuted) {
        driver.setLocalAudioMuted(true);
        return undefined;
      }
      const { clock, rooms } = context;
      let isOver = false;
      let cancelRetry = () => {};

      async function send(failures = 0) {
        try {
          updateActiveVoiceRoomSnapshot(await rooms.muteVoiceRoomSeat(roomId, seatIndex, isMuted));
        } catch (error) {
          logVoiceRoomError('video-microphone-sync-failed', error, { attempt: failures + 1 });
          const delay = RETRIES_MS[failures];
          // A request can fail after its run has ended; without the check it would set a timer
          // that nobody cancels.
          if (!isOver && delay) cancelRetry = clock.at(clock.now() + delay, () => void send(failures + 1));
        }
      }

      void send();
      return () => {
        isOver = true;
        cancelRetry();
      };
    },
  );
