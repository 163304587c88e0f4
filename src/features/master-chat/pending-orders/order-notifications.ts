/*
 * Holds the ids of the last reported waiting orders for the whole app, and takes down the
 * notification of each id that the next report lacks; sign-out reports an empty list, which clears
 * the rest.
 */
import { onSignOut } from '@/store/sign-out-steps';

let trackedOrderIds: string[] = [];

export function dismissOrderNotifications(orderId: string) {
  import('@/features/push/public/presented')
    .then(({ dismissPresentedPushNotifications }) =>
      dismissPresentedPushNotifications(`text-order:${orderId}`),
    )
    .catch(() => {});
}

/** Takes away the notifications of the orders that no longer wait. */
export function trackWaitingOrders(orderIds: string[]) {
  trackedOrderIds.filter((id) => !orderIds.includes(id)).forEach(dismissOrderNotifications);
  trackedOrderIds = orderIds;
}

onSignOut(() => trackWaitingOrders([]));
