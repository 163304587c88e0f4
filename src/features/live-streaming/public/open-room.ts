export { openLiveRoom } from '../opening/open-live-room';
export { openLegacyLiveRoom } from '../opening/open-party-room';
