/*
 * Watches the loaded notifications and puts an offer into the waiting-open store when some are
 * unread. The dialog shows that entry only while the home is ready and focused, and an answer
 * clears it. The store is shared with other opens, so an entry counts as an offer only by the
 * prefix of its identity.
 */
import { router, useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { useTranslation } from '@/i18n';
import { useAuthStore, useUserId } from '@/store/auth.store';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';
import { useNotifications } from '../list/use-notifications';
import { claimPushNotificationOpen } from './open-claims';
import {
  clearWaitingOpen,
  enqueueWaitingOpen,
  INITIAL_UNREAD,
  useWaitingOpenStore,
} from './waiting-open.store';

/** Offers the message centre on the home while notifications are unread: once a week at most. */
export function PostLoginNotificationOpenPrompt({ homeReady }: { homeReady: boolean }) {
  const { t } = useTranslation('profile');
  const userId = useUserId();
  const isFocused = useIsFocused();
  const { data, isSuccess } = useNotifications();
  // The count alone isn't enough: an unread item must also be among those loaded.
  const hasUnread = isSuccess && data.unreadCount > 0 && data.items.some(({ isRead }) => !isRead);
  const mayOffer = homeReady && isFocused && hasUnread;
  // An entry left by another user counts as none.
  const pending = useWaitingOpenStore((state) => (state.pending?.userId === userId ? state.pending : null));
  const offer = pending?.identity.startsWith(INITIAL_UNREAD) ? pending : null;

  useEffect(() => {
    if (!mayOffer || !userId) return;
    const identity = INITIAL_UNREAD + userId;
    // A tapped push goes first, and uses up the offer.
    if (!claimPushNotificationOpen(identity, userId) || pending) return;
    const { completionEventId } = useAuthStore.getState();
    // This changes `pending` and runs the effect again, which then stops because an entry is
    // waiting.
    enqueueWaitingOpen({ completionEventId, identity, userId });
  }, [mayOffer, userId, pending]);

  useEffect(() => {
    // Withdraws an offer whose notifications were read elsewhere, but only on a successful answer,
    // not while the list is loading.
    if (offer && isSuccess && !hasUnread) clearWaitingOpen();
  }, [offer, isSuccess, hasUnread]);

  function answer(opens: boolean) {
    // Asks the store rather than this render, so a second press, or one on an offer since
    // replaced, does nothing.
    if (!offer || useWaitingOpenStore.getState().pending !== offer) return;
    clearWaitingOpen();
    if (opens) router.navigate('/notifications');
  }

  return (
    <ConfirmationModal
      visible={mayOffer && offer !== null}
      title={t('pushNotifications.postLoginOpen.title')}
      body={t('pushNotifications.postLoginOpen.body')}
      cancelLabel={t('pushNotifications.postLoginOpen.cancel')}
      confirmLabel={t('pushNotifications.postLoginOpen.confirm')}
      confirmTestID="post-login-notification-open-confirm"
      onCancel={() => answer(false)}
      onConfirm={() => answer(true)}
    />
  );
}
