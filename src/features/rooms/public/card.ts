export { RoomCardFace } from '../cards/RoomCardFace';
