export {
  isInAnyRoom,
  isInRoom,
  type MicrophoneUser,
  prepareVoiceRoomForRealtimeCall,
  prepareVoiceRoomForRealtimeCallAccept,
  registerMicrophoneUser,
  showActiveRoomBlocked,
} from '../users';
