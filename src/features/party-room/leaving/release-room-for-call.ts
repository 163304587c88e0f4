/*
 * Connects the call hand-over to the room server, media drivers and chat, importing the drivers
 * only when a release needs them.
 */
import { voiceRoomChatService } from '../chat/voice-room-chat';
import { leaveVoiceRoom } from '../server/rooms';
import { createCallHandOver } from './create-call-hand-over';

export const releaseRoomForCall = createCallHandOver({
  leaveRoom: leaveVoiceRoom,
  loadDriver: async (mediaMode) => (await import('../media/drivers')).selectRoomRtcDriver(mediaMode),
  disconnectChat: (chat) => voiceRoomChatService.disconnect(chat),
});
