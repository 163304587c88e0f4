export { LiveRoomEntryScreen as default } from '@/features/live-streaming/entry/LiveRoomEntryScreen';
