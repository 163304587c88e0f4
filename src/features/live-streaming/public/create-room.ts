export { openLiveRoomCreation } from '../rooms/open-live-room-creation';
