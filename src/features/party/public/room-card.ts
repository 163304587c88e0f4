export { RoomCardFace } from '../feed/RoomCardFace';
