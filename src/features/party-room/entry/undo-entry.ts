import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';
import { getUserId } from '@/store/auth.store';
import { logVoiceRoomError } from '../runtime/log';
import { getActiveRoomId } from '../runtime/room-state';
import { leaveVoiceRoom } from '../server/rooms';

/** Leaves a room that was entered too late, unless the user is in it by now or hosts it. */
export function undoRoomEntry({ snapshot: { room } }: VoiceRoomJoinEnvelope): void {
  const userId = getUserId();
  if (!userId || userId === room.hostUserId || getActiveRoomId() === room.roomId) return;
  leaveVoiceRoom(room.roomId).catch((error) => {
    logVoiceRoomError('join:undo:failure', error, { roomId: room.roomId });
  });
}
