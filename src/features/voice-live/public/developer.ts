export { requestVideoRoomBroadcastPermissions } from '../entry/entry-permission';
export { joinVoiceRoom } from '../server/rooms';
export type {
  VoiceRoomRealtimeDebugEntry,
  VoiceRoomRealtimeDebugSnapshot,
} from '../socket/realtime-debug';
export { sendVoiceRoomHeartbeat, voiceRoomRealtimeService } from '../socket/voice-room-realtime';
