export {
  removeVoiceRoomSnapshotFromListCache,
  upsertVoiceRoomSnapshotInListCache,
  VOICE_ROOMS_QUERY_KEY,
} from '../lists/room-list-cache';
export { useVoiceRoomRecommendations } from '../lists/use-voice-room-recommendations';
