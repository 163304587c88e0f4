export { PartyRoomScreen as default } from '@/features/party-room/screen/PartyRoomScreen';
