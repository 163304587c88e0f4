export function VoiceRoomManagementInviteCoordinator() {
  return null;
}
