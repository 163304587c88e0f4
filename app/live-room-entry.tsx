export { LiveRoomEntryScreen as default } from '@/features/live-streaming/screens/LiveRoomEntryScreen';
