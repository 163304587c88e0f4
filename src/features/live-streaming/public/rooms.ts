export { getLiveRoom, resolveLiveRoomRoute } from '../rooms/live-room.service';
