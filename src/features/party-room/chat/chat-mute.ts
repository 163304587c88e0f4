import { getVoiceRoomManagementSelfState } from '../server/management';
import { createChatMute } from './writing';

export const chatMute = createChatMute({
  isMutedIn: async (roomId) => (await getVoiceRoomManagementSelfState(roomId)).chatMuted,
});
