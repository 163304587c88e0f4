import { isAppActive } from '@/core/foreground';
import { queryClient } from '@/core/query-client';
import { CURRENT_MASTER_QUERY_KEY, MASTER_DETAIL_QUERY_KEY } from '@/features/master/public/query-keys';
import { PENDING_TEXT_CONSULTATION_ALERTS_QUERY_KEY } from '@/features/master-chat/public/pending-alerts';
import {
  type AppPushNotification,
  createRecentKeys,
  getDeliveryKey,
  isAddressedToAnother,
  isCallPushData,
  textOrNull,
} from '@/features/push/public/data';
import {
  isDomesticAndroidBusinessNotificationSupported,
  presentDomesticAndroidBusinessNotification,
} from '@/features/push/public/tray';
import { ME_QUERY_KEY, type Me } from '@/services/me';
import { invalidateMessageCenter } from '@/services/message-center-query';
import { loadNotificationDetail } from '../list/notifications.service';
import { refreshNotifications } from '../list/refresh-notifications';

const refreshWaitingOrders = (): void =>
  void queryClient.invalidateQueries({ queryKey: PENDING_TEXT_CONSULTATION_ALERTS_QUERY_KEY });

/** What a decided application changes. Its approval comes without a type of its own. */
function refreshStanding() {
  for (const queryKey of [ME_QUERY_KEY, CURRENT_MASTER_QUERY_KEY])
    void queryClient.invalidateQueries({ queryKey });
}

/** A reminder says that a master takes calls again, perhaps to somebody who waits on that very page. */
const refreshMasterInView = (): void =>
  void queryClient.invalidateQueries({ queryKey: MASTER_DETAIL_QUERY_KEY });

/** What arrived while the app was away, the system has shown without telling the app. */
export function catchUpWithPushes(userId: string): void {
  void invalidateMessageCenter(queryClient, userId);
  refreshWaitingOrders();
  refreshMasterInView();
  if (queryClient.getQueryData<Me>(ME_QUERY_KEY)?.masterStatus === 'pending') refreshStanding();
}

/** Refreshes what a business push concerns, once however many roads it takes. */
export function createPushReceiver(userId: string) {
  const received = createRecentKeys();
  return (push: AppPushNotification): void => {
    if (isAddressedToAnother(push.data, userId) || !received.claim(getDeliveryKey(push))) return;
    refreshNotifications(userId);
    refreshMasterInView();
    const { type = 'legacy' } = push.data;
    if (type === 'legacy' || type === 'master_review_rejected') refreshStanding();
    if (type === 'text_consultation_order') refreshWaitingOrders();
    if (isCallPushData(push.data)) {
      import('@/features/realtime-call/public/invitations')
        .then((calls) => calls.syncRealtimeCallInvitationSnapshot())
        .catch(() => {});
    }
  };
}

/** The chat service shows nothing while the app is in front. This does, in the server's own words. */
export function createImPushPresenter(isCurrent: () => boolean) {
  const taken = createRecentKeys();
  const canPresent = () => isCurrent() && isAppActive();

  async function present(push: AppPushNotification, notificationId: string) {
    const detail = await loadNotificationDetail(notificationId);
    if (detail.id !== notificationId) return false;
    const data = { ...push.data, ...('type' in detail && detail.type && { type: detail.type }) };
    return presentDomesticAndroidBusinessNotification(
      { ...push, title: detail.title, body: detail.body, data },
      canPresent,
    );
  }

  return async (push: AppPushNotification): Promise<void> => {
    const id = textOrNull(push.data.notificationId);
    if (!id || !canPresent() || !isDomesticAndroidBusinessNotificationSupported() || !taken.claim(id)) return;
    if (!(await present(push, id).catch(() => false))) taken.release(id);
  };
}
