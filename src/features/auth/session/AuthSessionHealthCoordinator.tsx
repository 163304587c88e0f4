/*
 * Keeps a session health watch running while somebody is signed in, and draws nothing.
 */
import { useEffect } from 'react';
import { subscribeAppActivity } from '@/platform/app-state';
import { captureAuthGeneration, fetchAuthProfile } from '@/services/auth';
import { useAuthStore, useUserId } from '@/store/auth.store';
import { clearAuthenticatedAppState } from '../sign-out/sign-out';
import { watchSessionHealth } from './session-health';

export function AuthSessionHealthCoordinator(): null {
  const isAuthenticated = useAuthStore((state) => state.isAuthenticated);
  const userId = useUserId();
  const completionEventId = useAuthStore((state) => state.completionEventId);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new sign-in, also of the same user, starts over
  useEffect(() => {
    if (!isAuthenticated) return;
    // The watch's return value becomes the effect's cleanup, which runs before a restart and on
    // unmount.
    return watchSessionHealth({
      captureAuthGeneration,
      fetchAuthProfile,
      // Read from the store at each call, so a replaced token is picked up without restarting the
      // watch.
      getAccessToken: () => useAuthStore.getState().authSession?.accessToken,
      signOut: clearAuthenticatedAppState,
      subscribeAppActivity,
    });
  }, [isAuthenticated, userId, completionEventId]);

  return null;
}
