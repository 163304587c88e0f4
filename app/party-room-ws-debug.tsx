export { PartyRoomWsDebugScreen as default } from '@/features/developer-pages/routes';
