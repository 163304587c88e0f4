export {
  normalizeRoomDisplayCategory,
  PARTY_CREATE_CATEGORIES,
  ROOM_CATEGORY_META,
} from '../categories/party-categories';
