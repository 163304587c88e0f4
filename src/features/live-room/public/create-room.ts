export { openLiveRoomCreation } from '../entry/open-live-room-creation';
