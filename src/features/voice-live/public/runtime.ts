export { clearActiveVoiceRoom, setActiveVoiceRoomEnvelope } from '../runtime/room';
export { selectActiveRoom, useVoiceRoomRuntimeStore } from '../runtime/room-state';
