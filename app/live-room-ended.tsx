export { LiveRoomEndedScreen as default } from '@/features/voice-live/ended/LiveRoomEndedScreen';
