export { PARTY_CREATE_CATEGORIES, type PartyCategory, ROOM_CATEGORY_META } from '../cards/room-categories';
