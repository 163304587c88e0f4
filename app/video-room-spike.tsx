export { VideoRoomSpikeScreen as default } from '@/features/developer-pages/routes';
