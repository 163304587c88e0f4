export { getLiveRoom, resolveLiveRoomRoute } from '../rooms/room-route';
