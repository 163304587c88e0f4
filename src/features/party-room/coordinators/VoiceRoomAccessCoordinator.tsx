import { useUserId } from '@/store/auth.store';
import { RoomPasswordPrompt } from '../entry/password/RoomPasswordPrompt';

/** Asks for a private room's password, on whatever screen the room is joined. */
export function VoiceRoomAccessCoordinator() {
  const userId = useUserId();
  return userId ? <RoomPasswordPrompt key={userId} /> : null;
}
