export {
  holdLiveMedia,
  prepareVoiceRoomForRealtimeCall,
  prepareVoiceRoomForRealtimeCallAccept,
} from '../rooms/release-media';
