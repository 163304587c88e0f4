export { getVoiceRoomsByIds } from '../server/rooms-by-ids';
