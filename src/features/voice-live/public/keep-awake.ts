export { useLiveRoomKeepAwake } from '../frame/use-live-room-keep-awake';
