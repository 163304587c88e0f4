export { closeVoiceRoom, createVoiceRoom, listVoiceRooms, type VoiceRoomListQuery } from '../services/rooms';
