export { openLiveRoom } from '../opening/open-live-room';
