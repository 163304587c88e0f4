/**
 * Returns null and starts no work when it is mounted.
 */
export function VoiceRoomRuntimeCoordinator() {
  return null;
}
