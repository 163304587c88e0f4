export { VideoRoomScreen as default } from '@/features/party-room/video/VideoRoomScreen';
