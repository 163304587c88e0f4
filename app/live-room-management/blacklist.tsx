export { LiveRoomManagementBlacklistRoute as default } from '@/features/party/routes/management-routes';
