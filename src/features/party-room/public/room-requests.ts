export { listVoiceRooms } from '../server/rooms';
