export {
  forgetEndedLiveRoom,
  useLiveRoomBusinessCapabilities,
  useLiveRoomDiscovery,
} from '../lists/use-live-rooms';
