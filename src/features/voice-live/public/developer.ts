export { requestVideoRoomBroadcastPermissions } from '../entry/entry-permission';
export type {
  VoiceRoomRealtimeDebugEntry,
  VoiceRoomRealtimeDebugSnapshot,
} from '../realtime/realtime-debug';
export { sendVoiceRoomHeartbeat, voiceRoomRealtimeService } from '../realtime/voice-room-realtime';
export { joinVoiceRoom } from '../services/rooms';
