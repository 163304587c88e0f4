export { PartyRoomWsDebugScreen as default } from '@/features/shell/routes/redirects';
