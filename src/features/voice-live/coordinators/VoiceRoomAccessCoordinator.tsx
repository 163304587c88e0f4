export function VoiceRoomAccessCoordinator() {
  return null;
}
