import { create } from 'zustand';
import { onSignOut } from '@/store/sign-out-steps';

interface Takeover {
  /** Another window or device has the user's messaging login, and keeps it until the user asks for it here. */
  isTakenOver: boolean;
  /** How often it was taken back. A screen with a conversation starts over when this rises. */
  returns: number;
}

export const useMessagingTakeover = create<Takeover>(() => ({ isTakenOver: false, returns: 0 }));

onSignOut(() => useMessagingTakeover.setState({ isTakenOver: false }));
