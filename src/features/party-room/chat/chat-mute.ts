import { getVoiceRoomManagementSelfState } from '../server/management';
import { createChatMute } from './writing';

/** Of the user themselves. The host mutes others in `people`. */
export const chatMute = createChatMute({
  isMutedIn: async (roomId) => (await getVoiceRoomManagementSelfState(roomId)).chatMuted,
});
