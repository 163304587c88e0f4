export { openLegacyLiveRoom, type PartyRoomTarget, type RoomNavigation } from '../entry/open-party-room';
