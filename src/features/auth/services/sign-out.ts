/*
 * Builds the app's sign-out by passing the auth store, the auth service, the clean-up steps and a
 * dialog into createSignOut.
 */
import { appI18n } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { captureAuthGeneration, logoutAuthSession } from '@/services/auth';
import { clearAuthSession, useAuthStore } from '@/store/auth.store';
import { createSignOut } from './create-sign-out';
import { queuePendingAuthLogout, retryPendingAuthLogout } from './pending-logout';
import { SIGN_OUT_CLEAN_UPS } from './sign-out-clean-ups';

export const clearAuthenticatedAppState = createSignOut({
  // Reads the store at each call, so it gives the session held at that moment.
  getSession: () => useAuthStore.getState().authSession,
  clearAuthSession,
  captureAuthGeneration,
  pendingLogouts: { queue: queuePendingAuthLogout, retry: retryPendingAuthLogout },
  logout: logoutAuthSession,
  cleanUps: SIGN_OUT_CLEAN_UPS,
  // The alert's name picks two texts, its Title and its Body, so a new name needs both.
  showAlert: (alert) =>
    showDialog({
      title: appI18n.t(`auth:sessionAlert.${alert}Title`),
      message: appI18n.t(`auth:sessionAlert.${alert}Body`),
      buttons: [{ text: appI18n.t('auth:sessionAlert.ok') }],
    }),
});
