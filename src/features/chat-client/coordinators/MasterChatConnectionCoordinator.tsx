/*
 * Ties a connection run to the signed-in user and their access token, and renders nothing. A
 * change of either ends the run and starts another.
 */
import { useEffect } from 'react';
import { tokenSettled } from '@/services/auth';
import { useAuthStore, useUserId } from '@/store/auth.store';
import { keepConnected } from '../connection/keep-connected';

/** Keeps the signed-in user's messages coming, on whatever screen they are. */
export function MasterChatConnectionCoordinator() {
  const appUserId = useUserId();
  // Undefined until the store has hydrated, so no run starts before then.
  const appSessionKey = useAuthStore((state) =>
    state.hasHydrated ? state.authSession?.accessToken : undefined,
  );

  useEffect(() => {
    if (!appUserId || !appSessionKey) return;
    // The cleanup can come before tokenSettled resolves; without this flag a run would start that
    // nothing ends.
    let isWanted = true;
    let end: (() => void) | undefined;
    void tokenSettled().then(() => {
      if (isWanted) end = keepConnected({ appUserId, appSessionKey });
    });
    return () => {
      isWanted = false;
      end?.();
    };
  }, [appUserId, appSessionKey]);

  return null;
}
