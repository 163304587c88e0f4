export { PartyRoomScreen as default } from '@/features/voice-live/room/PartyRoomScreen';
