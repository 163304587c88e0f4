export { LiveRoomManagementHistoryRoute as default } from '@/features/party/routes/management-routes';
