export { ensureLiveRoomEntryPermission } from '../entry/entry-permission';
export { guardVoiceRoomCreationAgainstActiveRoom } from '../entry/guards';
export { getLiveRoomRoute } from '../entry/room-route';
export { beginRoomEntry } from '../runtime/room-entries';
