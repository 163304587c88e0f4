export { LiveRoomTypeTag } from '../cards/LiveRoomTypeTag';
