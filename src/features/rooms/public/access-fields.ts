export { RoomAccessRow } from '../access/RoomAccessRow';
export { RoomAccessSheet } from '../access/RoomAccessSheet';
