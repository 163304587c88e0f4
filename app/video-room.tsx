export { VideoRoomScreen as default } from '@/features/voice-live/video/VideoRoomScreen';
