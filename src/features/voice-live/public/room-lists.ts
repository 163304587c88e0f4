export {
  removeVoiceRoomSnapshotFromListCache,
  upsertVoiceRoomSnapshotInListCache,
  VOICE_ROOMS_QUERY_KEY,
} from '../lists/room-list-cache';
export {
  FRESHNESS,
  REFRESH_MS,
  uniqueRooms,
  useVoiceRooms,
  VOICE_ROOMS_PAGE_SIZE,
} from '../lists/use-voice-rooms';
