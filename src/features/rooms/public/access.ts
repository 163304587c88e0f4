export { isRoomAccessValid, PUBLIC_ACCESS, type RoomAccess } from '../access/room-access';
