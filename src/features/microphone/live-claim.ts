import { createListeners } from '@/core/listeners';
import { isAnotherWindow, markWindow } from '@/platform/window-lock';

export interface BusinessLiveMediaOwner {
  accountId: string;
  /** "preparing" until the user's part in the room is known. Its owner changes it in place. */
  role: 'preparing' | 'host' | 'audience';
}

const IN_LIVE_ROOM = 'in-live-room';

let held: BusinessLiveMediaOwner | null = null;
const releases = createListeners();

/** Takes the microphone and the camera for a live room. Gives back its own end. */
export function claimBusinessLiveMedia(owner: BusinessLiveMediaOwner): () => void {
  if (held && held !== owner) throw new Error('MEDIA_BUSY');
  held = owner;
  const unmark = markWindow(IN_LIVE_ROOM);
  return () => {
    unmark();
    if (held !== owner) return;
    held = null;
    releases.tell();
  };
}

export const isBusinessLiveMediaOwned = (): boolean => held !== null;

export const getBusinessLiveMediaRole = (): BusinessLiveMediaOwner['role'] | null => held?.role ?? null;

/** A live room has the account's one login, which this window would take from it. */
export const isLiveInAnotherWindow = (): Promise<boolean> => isAnotherWindow(IN_LIVE_ROOM);

export const onBusinessLiveMediaReleased = (listener: () => void): (() => void) => releases.add(listener);
