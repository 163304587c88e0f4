export {
  forgetEndedLiveRoom,
  useLiveRoomBusinessCapabilities,
  useLiveRoomDiscovery,
} from '../lists/use-live-rooms';
export { LIVE_ROOM_DISCOVERY_KEY } from '../server/query-keys';
