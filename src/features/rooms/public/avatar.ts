export { VoiceRoomAvatar } from '../seats/VoiceRoomAvatar';
