export { resolveLiveRoomRoute } from '../rooms/room-route';
