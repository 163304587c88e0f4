import { isRecord } from '@/core/is-record';
import { storedRecord } from './stored/stored-record';

export interface VoiceRoomInviteIntent {
  roomId: string;
  // The seat that the guest is asked to take, or null for a place in the audience.
  seatIndex: number | null;
}

type Listener = (intent: VoiceRoomInviteIntent) => void;

let listener: Listener | null = null;
let held: VoiceRoomInviteIntent | null = null;

// Whoever is new passes their onboarding first, and may start the app anew meanwhile.
const unanswered = storedRecord<VoiceRoomInviteIntent | null>({
  key: 'voice-room.unanswered-invite',
  lifetime: 'session',
  read(stored) {
    if (!isRecord(stored) || typeof stored.roomId !== 'string') return null;
    const { roomId, seatIndex } = stored;
    return { roomId, seatIndex: typeof seatIndex === 'number' ? seatIndex : null };
  },
});

// An invitation waits here until somebody can show it; a newer one takes its place.
export function publishVoiceRoomInviteIntent(intent: VoiceRoomInviteIntent): void {
  unanswered.set(intent);
  if (listener) listener(intent);
  else held = intent;
}

export function subscribeVoiceRoomInviteIntent(next: Listener): () => void {
  listener = next;
  const waiting = held ?? unanswered.get();
  // One that came before the sign-in isn't stored yet.
  if (held) unanswered.set(held);
  held = null;
  if (waiting) next(waiting);
  return () => {
    if (listener === next) listener = null;
  };
}

export const forgetVoiceRoomInviteIntent = (): void => unanswered.set(null);

export const parseSeatIndex = (text: string | null | undefined): number | null =>
  text && /^[0-9]$/.test(text.trim()) ? Number(text) : null;
