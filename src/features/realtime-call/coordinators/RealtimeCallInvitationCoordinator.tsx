export function RealtimeCallInvitationCoordinator() {
  return null;
}
