export { openLiveRoom } from '../entry/open-live-room';
