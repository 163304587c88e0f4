export { guardVoiceRoomCreationAgainstActiveRoom } from '../entry/guards';
