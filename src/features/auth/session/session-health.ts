/*
 * Fetches the auth profile just to see whether it fails: the answer itself is dropped. A failure
 * with ACCOUNT_DISABLED signs the user out, and other failures pass in silence until the next
 * check. The returned function ends the watch.
 */
import { getErrorCode } from '@/core/failure';
import type { AppActivity } from '@/platform/app-state';

interface SessionHealthSetup {
  captureAuthGeneration(): { isCurrent(): boolean };
  fetchAuthProfile(): Promise<unknown>;
  getAccessToken(): string | undefined;
  signOut(error: unknown, context: { accessToken?: string }): Promise<void>;
  subscribeAppActivity(listener: (activity: AppActivity) => void): () => void;
}

// Asks whether the account is still in good standing, now and whenever the app comes back to the foreground.
export function watchSessionHealth(setup: SessionHealthSetup): () => void {
  let isWatching = true;

  async function check() {
    // Taken before the request, so that a late refusal of an earlier session can't end the one
    // that followed it.
    const generation = setup.captureAuthGeneration();
    try {
      await setup.fetchAuthProfile();
    } catch (error) {
      if (!isWatching || !generation.isCurrent() || getErrorCode(error) !== 'ACCOUNT_DISABLED') return;
      await setup.signOut(error, { accessToken: setup.getAccessToken() });
    }
  }

  void check();
  const unsubscribe = setup.subscribeAppActivity((activity) => {
    if (activity === 'active') void check();
  });
  return () => {
    isWatching = false;
    unsubscribe();
  };
}
