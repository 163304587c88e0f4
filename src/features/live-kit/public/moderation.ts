export {
  LIVE_ROOM_MODERATION_BUSINESS_ID,
  type LiveRoomModerationControl,
  parseLiveRoomModerationControl,
} from '../chat/notices';
