export type { ConnectionTone } from '../seats/LiveRoomConnectionIndicator';
export { PulseRing } from '../seats/PulseRing';
export { SeatFace } from '../seats/SeatFace';
export { VoiceRoomHost, type VoiceRoomHostProps } from '../seats/VoiceRoomHost';
