export { clearActiveVoiceRoom, setActiveVoiceRoomEnvelope } from '../runtime/room';
export { isInPartyRoom, selectActiveRoom, useVoiceRoomRuntimeStore } from '../runtime/room-state';
