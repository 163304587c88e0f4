export { requestVideoRoomBroadcastPermissions } from '../entry/entry-permission';
export { joinVoiceRoom } from '../server/rooms';
export type {
  VoiceRoomRealtimeDebugEntry,
  VoiceRoomRealtimeDebugSnapshot,
} from '../server/socket/realtime-debug';
export { sendVoiceRoomHeartbeat, voiceRoomRealtimeService } from '../server/socket/voice-room-realtime';
