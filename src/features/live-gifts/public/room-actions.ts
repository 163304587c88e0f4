export { GiftButton } from '../entry/GiftButton';
export { GiftRealtimeBridge } from '../entry/GiftRealtimeBridge';
export { LiveRoomActionButton } from '../entry/LiveRoomActionButton';
export { GiftSheetHost } from '../panel/GiftSheetHost';
