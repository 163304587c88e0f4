import { create } from 'zustand';

/** A notification that waits until the app can navigate. */
export interface PendingNotificationOpen {
  /** The session store's count of sign-ins when it began to wait. */
  completionEventId: number;
  identity: string;
  notificationId?: string;
  userId: string;
}

export const usePostLoginNotificationOpenStore = create<{ pending: PendingNotificationOpen | null }>(() => ({
  pending: null,
}));

const COMPARED = ['completionEventId', 'identity', 'notificationId', 'userId'] as const;

export function enqueuePostLoginNotificationOpen(pending: PendingNotificationOpen): void {
  const held = usePostLoginNotificationOpenStore.getState().pending;
  if (!held || COMPARED.some((field) => held[field] !== pending[field]))
    usePostLoginNotificationOpenStore.setState({ pending });
}

export const clearPostLoginNotificationOpen = (): void =>
  usePostLoginNotificationOpenStore.setState({ pending: null });
