/**
 * Renders nothing and takes no props; mounting it has no effect.
 */
export function VoiceRoomInviteCoordinator() {
  return null;
}
