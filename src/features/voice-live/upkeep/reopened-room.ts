import { createSingleFlight } from '@/ui/single-flight';
import { logVoiceRoomError } from '../runtime/log';
import { updateActiveVoiceRoomSnapshot } from '../runtime/room';
import { getActiveRoomId, type RoomContext, renewEnvelope } from './room-context';

interface Reopening {
  userId: string;
  roomId: string;
  /** Whether the closed room is still the active one, of the same user. */
  isCurrent(): boolean;
  repair(): Promise<void>;
}

/** Brings the audience of a closed room back when its host opens it again. The host comes by their own screen. */
export function createReopening(context: RoomContext, { userId, roomId, isCurrent, repair }: Reopening) {
  const { rooms } = context;
  const flight = createSingleFlight(() => {});
  const isAwaited = () => isCurrent() && !context.getOpenRoom();

  return {
    join: () =>
      flight.run(async () => {
        if (!isAwaited()) return;
        try {
          const snapshot = await rooms.getVoiceRoom(roomId);
          if (!isAwaited() || snapshot.room.hostUserId === userId) return;
          if (snapshot.room.status !== 'open') return updateActiveVoiceRoomSnapshot(snapshot);
          const envelope = await rooms.joinVoiceRoom(roomId);
          if (isAwaited()) {
            renewEnvelope(envelope, !context.isRoomInView());
          } else if (getActiveRoomId() !== roomId && context.getSession()?.userId === userId) {
            // The user has gone on meanwhile, and the server would keep them among the audience.
            await rooms.leaveVoiceRoom(roomId);
          }
        } catch (error) {
          logVoiceRoomError('runtime:reopened-join:failure', error, { roomId });
          if (isCurrent()) await repair();
        }
      }),
  };
}
