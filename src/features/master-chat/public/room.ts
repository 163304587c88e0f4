export {
  MASTER_CHAT_PERSONAL_PROFILE_REQUIRED_ERROR,
  MASTER_CHAT_ROOM_UNAVAILABLE_ERROR,
} from '../room/state/room-state';
export { useMasterChatRoom } from '../room/state/use-master-chat-room';
