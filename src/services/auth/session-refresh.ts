import { firstPageFilled } from '@/core/first-page-in-view';
import { systemClock } from '@/core/time/clock';
import { getStoredAuthSession, updateAuthSession, useAuthStore } from '@/store/auth.store';
import { refreshAuthSession } from './auth.service';
import { createSessionRefresh } from './create-session-refresh';
import { captureAuthGeneration } from './generation';

const PATIENCE_MS = 3000;

export const { refreshCurrentAuthSession, syncCurrentAuthDeviceContext, firstSync } = createSessionRefresh({
  getSession: () => useAuthStore.getState().authSession,
  getStoredSession: getStoredAuthSession,
  captureGeneration: captureAuthGeneration,
  requestRefresh: refreshAuthSession,
  updateSession: updateAuthSession,
});

/**
 * Every start soon replaces the access token, to tell the server of the device. What is bound to the token and runs
 * beside the pages waits for that, or it would do all its work twice.
 */
export const tokenSettled = (): Promise<void> =>
  firstPageFilled.then(() => Promise.race([firstSync(), systemClock.wait(PATIENCE_MS)]));
