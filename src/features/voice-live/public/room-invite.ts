export {
  parseSeatIndex,
  publishVoiceRoomInviteIntent,
  subscribeVoiceRoomInviteIntent,
  type VoiceRoomInviteIntent,
} from '../server/room-invite-intent';
