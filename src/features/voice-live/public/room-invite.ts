export {
  parseSeatIndex,
  publishVoiceRoomInviteIntent,
  subscribeVoiceRoomInviteIntent,
  type VoiceRoomInviteIntent,
} from '../services/room-invite-intent';
