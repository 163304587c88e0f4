import { createListeners } from '@/core/listeners';

export interface BusinessLiveMediaOwner {
  accountId: string;
  /** "preparing" until the user's part in the room is known. Its owner changes it in place. */
  role: 'preparing' | 'host' | 'audience';
}

let held: BusinessLiveMediaOwner | null = null;
const releases = createListeners();

/** Takes the microphone and the camera for a live room. Gives back its own end. */
export function claimBusinessLiveMedia(owner: BusinessLiveMediaOwner): () => void {
  if (held && held !== owner) throw new Error('MEDIA_BUSY');
  held = owner;
  return () => {
    if (held !== owner) return;
    held = null;
    releases.tell();
  };
}

export const isBusinessLiveMediaOwned = (): boolean => held !== null;

export const getBusinessLiveMediaRole = (): BusinessLiveMediaOwner['role'] | null => held?.role ?? null;

export const onBusinessLiveMediaReleased = (listener: () => void): (() => void) => releases.add(listener);
