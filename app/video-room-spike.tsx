export { VideoRoomSpikeScreen as default } from '@/features/party/developer/routes';
