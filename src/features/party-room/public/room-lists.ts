export { removeVoiceRoomSnapshotFromListCache, VOICE_ROOMS_QUERY_KEY } from '../server/lists/room-list-cache';
export {
  FRESHNESS,
  REFRESH_MS,
  uniqueRooms,
  useVoiceRooms,
  VOICE_ROOMS_PAGE_SIZE,
} from '../server/lists/use-voice-rooms';
