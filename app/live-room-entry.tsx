export { LiveRoomEntryScreen as default } from '@/features/live-room/entry/LiveRoomEntryScreen';
