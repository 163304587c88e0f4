export type { ConnectionTone } from '../seats/LiveRoomConnectionIndicator';
export { SeatFace } from '../seats/SeatFace';
export { VoiceRoomHost, type VoiceRoomHostProps } from '../seats/VoiceRoomHost';
