export { PARTY_CREATE_CATEGORIES, ROOM_CATEGORY_META, type RoomCategory } from '../cards/room-categories';
