export { LiveRoomManagementScreen as default } from '@/features/party/management/LiveRoomManagementScreen';
