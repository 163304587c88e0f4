export { getLiveRoom, resolveLiveRoomRoute } from '../server/live-room.service';
