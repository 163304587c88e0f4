import type { MarketingJump } from '@orlavo/shared-types/marketing';
import { create } from 'zustand';
import { onSignOut } from '@/store/sign-out-steps';
import { releasePushNotificationOpen } from './open-claims';

/** Followed by the user's id, it names the home's offer to read what is unread. */
export const INITIAL_UNREAD = 'initial_unread:';

/** A notification that waits until the app can navigate. */
export interface PendingNotificationOpen {
  /** The session store's count of sign-ins when it began to wait. */
  completionEventId: number;
  identity: string;
  notificationId?: string;
  marketing?: { deliveryId: string; jump: MarketingJump };
  userId: string;
}

export const useWaitingOpenStore = create<{ pending: PendingNotificationOpen | null }>(() => ({
  pending: null,
}));

const COMPARED = ['completionEventId', 'identity', 'notificationId', 'userId'] as const;

// A tap that never opened anything gives its claim back.
function replaceWaiting(pending: PendingNotificationOpen | null) {
  const held = useWaitingOpenStore.getState().pending;
  const isSameClaim = held?.identity === pending?.identity && held?.userId === pending?.userId;
  if (held && !isSameClaim && !held.identity.startsWith(INITIAL_UNREAD))
    releasePushNotificationOpen(held.identity, held.userId);
  useWaitingOpenStore.setState({ pending });
}

export function enqueueWaitingOpen(pending: PendingNotificationOpen): void {
  const held = useWaitingOpenStore.getState().pending;
  if (!held || COMPARED.some((field) => held[field] !== pending[field])) replaceWaiting(pending);
}

/** For an open that is being carried out, or has been answered. */
export const clearWaitingOpen = (): void => useWaitingOpenStore.setState({ pending: null });

export function dropOpenOfAnotherUser(userId?: string): void {
  const held = useWaitingOpenStore.getState().pending;
  if (held && held.userId !== userId) replaceWaiting(null);
}

onSignOut(() => dropOpenOfAnotherUser());
