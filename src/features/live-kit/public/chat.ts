export { BarrageInput } from '../chat/BarrageInput';
export { BarrageList } from '../chat/BarrageList';
export type { ChatItem, ChatSender } from '../chat/chat-rows';
export type { BarrageListToast } from '../chat/GiftToasts';
export { refusalOf } from '../chat/message-draft';
export { LIVE_ROOM_FOLLOW_BUSINESS_ID, type LiveRoomNotice } from '../chat/notices';
export { useMessageRevealQueue } from '../chat/use-message-reveal-queue';
