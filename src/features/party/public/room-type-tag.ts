export { LiveRoomTypeTag } from '../rooms/LiveRoomTypeTag';
