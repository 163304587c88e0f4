import { useEffect } from 'react';
import { keepLoading } from '@/core/keep-loading';
import { tokenSettled } from '@/services/auth';
import { useAuthStore, useUserId } from '@/store/auth.store';

const loadConnection = () =>
  tokenSettled().then(() => keepLoading(() => import('../connection/keep-connected')));

/** Keeps the signed-in user's messages coming, on whatever screen they are. */
export function MasterChatConnectionCoordinator() {
  const appUserId = useUserId();
  const appSessionKey = useAuthStore((state) =>
    state.hasHydrated ? state.authSession?.accessToken : undefined,
  );

  useEffect(() => {
    if (!appUserId || !appSessionKey) return;
    let isWanted = true;
    let end: (() => void) | undefined;
    void loadConnection().then(({ keepConnected }) => {
      if (isWanted) end = keepConnected({ appUserId, appSessionKey });
    });
    return () => {
      isWanted = false;
      end?.();
    };
  }, [appUserId, appSessionKey]);

  return null;
}
