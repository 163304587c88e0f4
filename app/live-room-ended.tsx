export { LiveRoomEndedScreen as default } from '@/features/party-room/leaving/ended/LiveRoomEndedScreen';
