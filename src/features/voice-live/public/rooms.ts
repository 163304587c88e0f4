export { getVoiceRoomsByIds } from '../rooms/rooms-by-ids';
