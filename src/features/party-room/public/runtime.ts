export { clearActiveVoiceRoom } from '../runtime/room';
export { isInPartyRoom, selectActiveRoom, useVoiceRoomRuntimeStore } from '../runtime/room-state';
