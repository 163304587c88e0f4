export { RealtimeCallRoomScreen as default } from '@/features/realtime-call/room/RealtimeCallRoomScreen';
