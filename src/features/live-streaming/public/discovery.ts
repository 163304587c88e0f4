export {
  forgetEndedLiveRoom,
  useLiveRoomBusinessCapabilities,
  useLiveRoomDiscovery,
} from '../discovery/use-live-rooms';
export { LIVE_ROOM_DISCOVERY_KEY } from '../server/query-keys';
