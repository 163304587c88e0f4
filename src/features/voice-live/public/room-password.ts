export type { RoomPasswordStatus } from '../access/create-password-prompt';
export { RoomPasswordSheet } from '../access/RoomPasswordSheet';
