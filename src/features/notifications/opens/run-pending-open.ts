/*
 * Carries out the open that was waiting and settles its claim. The waiting place is emptied first,
 * then the open runs under openVisibly, which a sign-out can cut short. Success keeps the claim;
 * anything else releases it so that a later tap can try again, and a business notification that
 * failed leads to the list.
 */
import { router } from 'expo-router';
import { appI18n } from '@/i18n';
import { getUserId } from '@/store/auth.store';
import { showErrorToast } from '@/store/toast.store';
import { claimPushNotificationOpen, releasePushNotificationOpen } from './open-claims';
import { openVisibly } from './opening';
import { clearWaitingOpen, INITIAL_UNREAD, type PendingNotificationOpen } from './waiting-open.store';

async function open(
  { marketing, notificationId, userId }: PendingNotificationOpen,
  isAwaited: () => boolean,
): Promise<boolean> {
  if (marketing) {
    const { executeMarketingPushOpen } = await import('@/features/marketing/public/push-open');
    // The import takes time, in which the user may have changed. The business branch checks for
    // the same reason.
    if (getUserId() !== userId) return false;
    await executeMarketingPushOpen(marketing, isAwaited);
    return true;
  }
  if (!notificationId) {
    router.navigate('/notifications');
    return true;
  }
  const { executeAppBusinessNotificationOpen } = await import('./app-business-open');
  return getUserId() === userId && executeAppBusinessNotificationOpen(notificationId, isAwaited);
}

export async function runPendingOpen(pending: PendingNotificationOpen): Promise<void> {
  const { identity, userId } = pending;
  const isOwn = getUserId() === userId;
  // Whoever has opened a push isn't asked about unread ones as well.
  if (isOwn) claimPushNotificationOpen(INITIAL_UNREAD + userId, userId);
  // Emptied before the wait, so that this open isn't picked up twice and a new tap has room.
  clearWaitingOpen();
  const hasOpened =
    isOwn && (await openVisibly((isAwaited) => open(pending, isAwaited)).catch(tellOfFailure));
  // True means opened, false failed or not this user's, and undefined that the wait was ended.
  // Only false can lead to the list below.
  if (hasOpened) return;
  releasePushNotificationOpen(identity, userId);
  // The system has taken the push away with the tap, and only the list still has it.
  const isListed = hasOpened === false && pending.notificationId;
  if (isListed && getUserId() === userId) router.navigate('/notifications');

  function tellOfFailure() {
    if (getUserId() === userId) showErrorToast(appI18n.t('profile:notifications.error.body'));
    return false;
  }
}
