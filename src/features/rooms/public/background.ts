export { VoiceRoomBackground } from '../screen/VoiceRoomBackground';
