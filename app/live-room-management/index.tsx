export { LiveRoomManagementScreen as default } from '@/features/party-room/people/management/LiveRoomManagementScreen';
