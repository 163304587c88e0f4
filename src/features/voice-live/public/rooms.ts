export { getVoiceRoomsByIds } from '../services/rooms-by-ids';
