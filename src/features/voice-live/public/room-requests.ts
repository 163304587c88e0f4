export { closeVoiceRoom, createVoiceRoom, listVoiceRooms } from '../server/rooms';
