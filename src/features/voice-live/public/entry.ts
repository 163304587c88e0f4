export { guardVoiceRoomCreationAgainstActiveRoom, requestVoiceRoomJoin } from '../entry/guards';
export { ensureVoiceRoomMicrophonePermission } from '../entry/microphone-permission';
export { getLiveRoomRoute } from '../entry/room-route';
export { beginRoomEntry } from '../runtime/room-entries';
