export {
  forgetEndedLiveRoom,
  useLiveRoomBusinessCapabilities,
  useLiveRoomDiscovery,
} from '../entry/lists/use-live-rooms';
