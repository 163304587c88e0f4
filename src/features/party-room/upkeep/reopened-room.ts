import { getErrorCode, isFinalRefusal } from '@/core/failure';
import { createSingleFlight } from '@/ui/press/single-flight';
import { logVoiceRoomError } from '../runtime/log';
import { updateActiveVoiceRoomSnapshot } from '../runtime/room';
import { getActiveRoomId } from '../runtime/room-state';
import { type RoomContext, renewEnvelope } from './room-context';

interface Reopening {
  userId: string;
  roomId: string;
  /** Whether the room is still the active one, of the same user. */
  isCurrent(): boolean;
}

const RETRIES_MS = [2000, 5000, 15_000];

// Whoever was asked for the password and didn't give it isn't asked again.
const isRefused = (error: unknown) =>
  isFinalRefusal(error) || getErrorCode(error)?.startsWith('VOICE_ROOM_ACCESS_');

/** Brings the audience of a closed room back when its host opens it again. The host comes by their own screen. */
export function createReopening(context: RoomContext, { userId, roomId, isCurrent }: Reopening) {
  const { clock, rooms } = context;
  const flight = createSingleFlight(() => {});
  const isAwaited = () => isCurrent() && !context.getOpenRoom() && !context.isInCall();

  async function join() {
    const snapshot = await rooms.getVoiceRoom(roomId);
    if (!isAwaited() || snapshot.room.hostUserId === userId) return;
    if (snapshot.room.status !== 'open') return updateActiveVoiceRoomSnapshot(snapshot);
    const envelope = await rooms.joinVoiceRoom(roomId);
    if (isAwaited()) {
      renewEnvelope(envelope, !context.isRoomInView());
    } else if (!context.getOpenRoom() || getActiveRoomId() !== roomId) {
      // The user has gone on meanwhile, and the server would keep them among the audience.
      if (context.getSession()?.userId === userId) await rooms.leaveVoiceRoom(roomId);
    }
  }

  return () =>
    flight.run(async () => {
      for (const pauseMs of [...RETRIES_MS, 0]) {
        if (!isAwaited()) return;
        try {
          return await join();
        } catch (error) {
          logVoiceRoomError('runtime:reopened-join:failure', error, { roomId });
          if (isRefused(error)) return;
          await clock.wait(pauseMs);
        }
      }
    });
}
