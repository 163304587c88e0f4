export { VideoRoomSpikeScreen as default } from '@/features/shell/routes/redirects';
