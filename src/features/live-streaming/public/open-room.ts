export { openLiveRoom } from '../rooms/open-live-room';
