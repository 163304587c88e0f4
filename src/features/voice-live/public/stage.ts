export { VoiceRoomBackground } from '../frame/VoiceRoomBackground';
export { SeatFace } from '../stage/SeatFace';
export { VoiceRoomHost } from '../stage/VoiceRoomHost';
