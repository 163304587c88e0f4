export { RoomAccessRow } from '../access/RoomAccessRow';
export { RoomAccessSheet } from '../access/RoomAccessSheet';
export { isRoomAccessValid, PUBLIC_ACCESS, type RoomAccess } from '../access/room-access';
