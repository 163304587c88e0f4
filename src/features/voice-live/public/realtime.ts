export { voiceRoomRealtimeService } from '../realtime/voice-room-realtime';
