export { LiveRoomEndedScreen as default } from '@/features/voice-live/leaving/ended/LiveRoomEndedScreen';
