/*
 * Ties `executeBusinessNotificationOpen` to the app: the session, the services, navigation and
 * toasts. Other features are imported only when their step is reached. The wrapper at the end
 * mutes navigation and toasts once nobody waits, and turns a failure into false.
 */
import { router } from 'expo-router';
import { getErrorStatus } from '@/core/failure';
import { appI18n } from '@/i18n';
import { getCurrentAppSessionKey, getUserId } from '@/store/auth.store';
import { showErrorToast, showToast } from '@/store/toast.store';
import { loadNotificationDetail, markNotificationRead } from '../list/notifications.service';
import { refreshNotifications } from '../list/refresh-notifications';
import { type BusinessOpenDependencies, executeBusinessNotificationOpen } from './business-open';

const app: BusinessOpenDependencies = {
  getAuthSession() {
    const userId = getUserId();
    return userId ? { userId, accessToken: getCurrentAppSessionKey(userId) ?? '' } : null;
  },
  loadNotificationDetail,
  async markNotificationRead(notificationId) {
    // Taken before the request, so the lists are refreshed only if the user who read the
    // notification is still signed in.
    const userId = getUserId();
    await markNotificationRead(notificationId);
    if (userId && userId === getUserId()) refreshNotifications(userId);
  },
  getCurrentMaster: async () =>
    (await (await import('@/features/master/public/service')).getCurrentMaster()).master,
  syncRealtimeInvitation: async () =>
    (await import('@/features/realtime-call/public/invitations')).syncRealtimeCallInvitationSnapshot(),
  syncTextConsultation: async (sessionId) =>
    (await import('@/features/master-chat/public/sessions')).syncMasterChatConsultation(sessionId),
  async isOfUserEarnings(withdrawalId) {
    const { getUserEarningsWithdrawalRequest } = await import('@/features/user-earnings/public/withdrawal');
    try {
      await getUserEarningsWithdrawalRequest(withdrawalId);
      return true;
    } catch (error) {
      // A 404 is an answer: the withdrawal isn't one of the user's earnings. Other failures say
      // nothing about that and are passed on.
      if (getErrorStatus(error) === 404) return false;
      throw error;
    }
  },
  navigate: (path) => router.navigate(path),
  notifyStale: () =>
    showToast({
      variant: 'info',
      title: appI18n.t('profile:pushNotifications.staleTitle'),
      message: appI18n.t('profile:pushNotifications.staleBody'),
    }),
};

/**
 * Answers whether the notification was opened for the user who is still signed in. Never rejects. Leads nowhere
 * once nobody waits for it.
 */
export async function executeAppBusinessNotificationOpen(
  notificationId: string,
  isAwaited = () => true,
  navigate = app.navigate,
): Promise<boolean> {
  const userId = getUserId();
  if (!userId) return false;
  try {
    await executeBusinessNotificationOpen(notificationId, {
      ...app,
      // Asked at the moment of navigating, since the opening runs on after the user has stopped
      // waiting.
      navigate: (path) => isAwaited() && navigate(path),
      notifyStale: () => isAwaited() && app.notifyStale(),
    });
    // Speaks of the user alone: it is true even if the navigation was held back because nobody
    // waited.
    return getUserId() === userId;
  } catch {
    // Somebody who has left or stopped waiting isn't told of the failure.
    if (getUserId() === userId && isAwaited()) showErrorToast(appI18n.t('profile:notifications.error.body'));
    return false;
  }
}
