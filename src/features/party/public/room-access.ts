export { RoomAccessRow } from '../access/RoomAccessRow';
export { RoomAccessSheet } from '../access/RoomAccessSheet';
export { isRoomAccessValid, type RoomAccess } from '../access/room-access';
