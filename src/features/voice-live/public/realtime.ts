export { voiceRoomRealtimeService } from '../socket/voice-room-realtime';
