export { openLiveRoom } from '../rooms/open-live-room';
export { openLegacyLiveRoom } from '../rooms/open-party-room';
