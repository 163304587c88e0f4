// The shell and the sign-in page load this door on every first visit, so it holds no more than they need.
export {
  parseSeatIndex,
  publishVoiceRoomInviteIntent,
  subscribeVoiceRoomInviteIntent,
  type VoiceRoomInviteIntent,
} from './services/room-invite-intent';
