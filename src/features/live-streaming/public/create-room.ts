export { openLiveRoomCreation } from '../opening/open-live-room-creation';
