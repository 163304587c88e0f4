import { queryClient } from '@/core/query-client';
import { appI18n, getInitialLocale } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { captureAuthGeneration, clearGoogleSignInSession, logoutAuthSession } from '@/services/auth';
import { clearAuthSession, useAuthStore } from '@/store/auth.store';
import { onSignOut, signOutSteps } from '@/store/sign-out-steps';
import { removeSessionRecords } from '@/store/stored/session-records';
import { createSignOut } from './create-sign-out';
import { queuePendingAuthLogout, retryPendingAuthLogout } from './pending-logout';

onSignOut(() => queryClient.clear());
onSignOut(() => clearGoogleSignInSession());
// The widget outlives the app, so it may show a fortune that this run has never loaded.
onSignOut(async ({ isCurrent }) => {
  const { clearTodayFortuneWidgetSnapshot } = await import('@/services/today-fortune-widget');
  if (isCurrent()) await clearTodayFortuneWidgetSnapshot(getInitialLocale());
});
// The device may be bound from an earlier run. Taking that back needs the session that the logout ends.
onSignOut(
  async ({ userId, accessToken, isCurrent }) => {
    const { unregisterTimPushLiveReminderForUser } = await import('@/features/push/public/push-platform');
    if (isCurrent()) await unregisterTimPushLiveReminderForUser(userId, accessToken);
  },
  { beforeLogout: true },
);

export const { clearAuthenticatedAppState, sendUnheardLogouts } = createSignOut({
  getSession: () => useAuthStore.getState().authSession,
  clearAuthSession,
  captureAuthGeneration,
  pendingLogouts: { queue: queuePendingAuthLogout, retry: retryPendingAuthLogout },
  logout: logoutAuthSession,
  removeSessionRecords,
  steps: signOutSteps,
  showAlert: (alert) =>
    showDialog({
      title: appI18n.t(`auth:sessionAlert.${alert}Title`),
      message: appI18n.t(`auth:sessionAlert.${alert}Body`),
      buttons: [{ text: appI18n.t('auth:sessionAlert.ok') }],
    }),
});
