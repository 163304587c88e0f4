export { clearVoiceRoomLikeBurst } from '../runtime/audience';
export { logVoiceRoomDebug, logVoiceRoomError, logVoiceRoomWarning } from '../runtime/log';
export { setActiveVoiceRoomEnvelope } from '../runtime/room';
export { selectActiveRoom, useVoiceRoomRuntimeStore } from '../runtime/room-state';
