export interface VoiceRoomInviteIntent {
  roomId: string;
  // The seat that the guest is asked to take, or null for a place in the audience.
  seatIndex: number | null;
}

type Listener = (intent: VoiceRoomInviteIntent) => void;

let listener: Listener | null = null;
let held: VoiceRoomInviteIntent | null = null;

// An invitation waits here until somebody can show it; a newer one takes its place.
export function publishVoiceRoomInviteIntent(intent: VoiceRoomInviteIntent): void {
  if (listener) listener(intent);
  else held = intent;
}

export function subscribeVoiceRoomInviteIntent(next: Listener): () => void {
  listener = next;
  const waiting = held;
  held = null;
  if (waiting) next(waiting);
  return () => {
    if (listener === next) listener = null;
  };
}

export const parseSeatIndex = (text: string | null | undefined): number | null =>
  text && /^[0-9]$/.test(text.trim()) ? Number(text) : null;
