/*
 * Gives up the active room, either through the hand-over to a call, wired here to the real
 * services, or directly by clearing it.
 */
import { voiceRoomChatService } from '../chat/voice-room-chat';
import { sendVoiceRoomLeave } from '../realtime/voice-room-realtime';
import { clearActiveVoiceRoom } from '../runtime/room';
import { getActiveRoom } from '../runtime/room-state';
import { leaveVoiceRoom } from '../services/rooms';
import { createCallHandOver } from './create-call-hand-over';

export const releaseRoomForCall = createCallHandOver({
  leaveRoom: leaveVoiceRoom,
  sendLeave: sendVoiceRoomLeave,
  // Imported on demand, so the media drivers aren't loaded with this module.
  loadDriver: async (mediaMode) => (await import('../media/drivers')).selectRoomRtcDriver(mediaMode),
  disconnectChat: (chat) => voiceRoomChatService.disconnect(chat),
});

/** Leaves the room for good: its socket tells the server, and the coordinator ends the rest. */
export function clearAuthenticatedVoiceRoomState(): void {
  // Read before clearing, as the leave message needs the room id.
  const room = getActiveRoom();
  if (room?.status === 'open') sendVoiceRoomLeave(room.roomId);
  clearActiveVoiceRoom();
}
