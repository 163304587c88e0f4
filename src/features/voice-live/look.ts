export { ROOM_COLORS, roomTextStyles } from '@/ui/room-look';
