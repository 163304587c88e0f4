export { LiveRoomManagementConfirmModal } from '../management/LiveRoomManagementConfirmModal';
export { RoomSeatTooltip } from '../rooms/RoomSeatTooltip';
