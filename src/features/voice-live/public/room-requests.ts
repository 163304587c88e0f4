export { closeVoiceRoom, createVoiceRoom, listVoiceRooms } from '../services/rooms';
