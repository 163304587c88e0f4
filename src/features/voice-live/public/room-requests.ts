export { createVoiceRoom, listVoiceRooms, type VoiceRoomListQuery } from '../services/rooms';
