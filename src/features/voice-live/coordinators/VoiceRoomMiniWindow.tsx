/**
 * Draws nothing, holds no state and leaves the screen unchanged.
 */
export function VoiceRoomMiniWindow() {
  return null;
}
