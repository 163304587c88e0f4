export { RoomPasswordSheet, type RoomPasswordStatus } from '../access/RoomPasswordSheet';
