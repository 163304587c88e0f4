export { useLiveRoomKeepAwake } from '../screen/use-live-room-keep-awake';
