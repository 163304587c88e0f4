export { LiveRoomActionButton } from '../screen/LiveRoomActionButton';
