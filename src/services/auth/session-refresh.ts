import { getStoredAuthSession, updateAuthSession, useAuthStore } from '@/store/auth.store';
import { refreshAuthSession } from './auth.service';
import { createSessionRefresh } from './create-session-refresh';
import { captureAuthGeneration } from './generation';

export const { refreshCurrentAuthSession, syncCurrentAuthDeviceContext } = createSessionRefresh({
  getSession: () => useAuthStore.getState().authSession,
  getStoredSession: getStoredAuthSession,
  captureGeneration: captureAuthGeneration,
  requestRefresh: refreshAuthSession,
  updateSession: updateAuthSession,
});
