export { BarrageInput } from '../chat/BarrageInput';
export { BarrageList } from '../chat/BarrageList';
export { type BarrageListToast, MOST_GIFT_TOASTS } from '../chat/GiftToasts';
export { refusalOf } from '../chat/message-draft';
export { LIVE_ROOM_FOLLOW_BUSINESS_ID, type LiveRoomNotice } from '../chat/notices';
