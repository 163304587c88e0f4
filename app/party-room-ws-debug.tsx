export { PartyRoomWsDebugScreen as default } from '@/features/party/developer/routes';
