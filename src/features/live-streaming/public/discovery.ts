export {
  forgetEndedLiveRoom,
  LIVE_ROOM_DISCOVERY_KEY,
  useLiveRoomBusinessCapabilities,
  useLiveRoomDiscovery,
} from '../discovery/use-live-rooms';
