export { LiveRoomActionButton } from '../entry/LiveRoomActionButton';
export { GiftButton, GiftRealtimeBridge, GiftSheetHost } from '../entry/room-gifts';
