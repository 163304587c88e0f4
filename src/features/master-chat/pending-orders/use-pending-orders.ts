/*
 * Turns the polled alerts into the props of one banner, or null. Each render drops the closed
 * orders and the one whose room is open, puts the deadlines on the device's clock, and splits the
 * rest into live and expired. A timer redraws at the nearest deadline, and an expired order asks
 * the server again. Closing or opening the banner's order hides it here and takes its notification
 * away.
 */
import { router, usePathname } from 'expo-router';
import { useEffect, useReducer, useState } from 'react';
import { systemClock } from '@/core/time/clock';
import { getSecondsLeft, toDeviceTime } from '@/core/time/countdown';
import { subscribeAppActivity } from '@/platform/app-state';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { dismissOrderNotifications, trackWaitingOrders } from './order-notifications';
import type { PendingOrderBannerProps } from './PendingOrderBanner';
import { usePendingTextConsultationAlerts } from './use-pending-alerts';

const OPEN_GUARD_MS = 750;

/** What the banner shows: the first waiting order that is neither closed, nor on screen, nor out of time. */
export function usePendingOrders(): PendingOrderBannerProps | null {
  const { data, dataUpdatedAt, refetch } = usePendingTextConsultationAlerts();
  const pathname = usePathname();
  const guard = useNavigationSingleFlight(OPEN_GUARD_MS);
  const [dismissed, setDismissed] = useState<string[]>([]);

  const listed = data?.alerts;
  useEffect(() => {
    // Before the first answer nothing is known, and an empty list here would dismiss the
    // notifications of orders that may still wait.
    if (!listed) return;
    const orderIds = listed.map(({ orderId }) => orderId);
    trackWaitingOrders(orderIds);
    // Ids that the server no longer lists are forgotten, so the list can't grow without end.
    setDismissed((ids) => ids.filter((id) => orderIds.includes(id)));
  }, [listed]);

  useEffect(() => subscribeAppActivity((activity) => void (activity === 'active' && refetch())), [refetch]);

  const visible = (data?.alerts ?? [])
    .filter(
      ({ orderId, sessionId }) => !dismissed.includes(orderId) && pathname !== `/master-chat/${sessionId}`,
    )
    .map((alert) => ({
      ...alert,
      deadline: toDeviceTime(alert.deadlineAt, {
        serverNow: data?.serverNow ?? '',
        receivedAtMs: dataUpdatedAt,
      }),
    }));
  const live = visible.filter(({ deadline }) => getSecondsLeft(deadline) > 0);
  const expired = visible.find((alert) => !live.includes(alert));

  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // With no live order the minimum of nothing is Infinity, and the effect below then sets no
  // timer.
  const nextDeadline = Math.min(...live.map(({ deadline }) => deadline));
  useEffect(() => {
    if (Number.isFinite(nextDeadline)) return systemClock.at(nextDeadline, redraw);
  }, [nextDeadline]);

  // A string compares by value, so an expired order that stays listed causes one refetch and not
  // one per render; a new deadline makes a new key.
  const expiredKey = expired && `${expired.orderId}:${expired.deadlineAt}`;
  useEffect(() => {
    if (expiredKey) void refetch();
  }, [expiredKey, refetch]);

  const [first] = live;
  if (!first) return null;
  const { orderId, sessionId, customerName, deadline } = first;

  function dismissFirstAlert() {
    setDismissed((ids) => [...new Set([...ids, orderId])]);
    dismissOrderNotifications(orderId);
  }

  function openFirstAlert() {
    // The time can run out between the last render and the press.
    if (getSecondsLeft(deadline) === 0) return;
    guard(() => {
      dismissFirstAlert();
      router.navigate({ pathname: '/master-chat/[sessionId]', params: { sessionId } });
    });
  }

  return {
    orderId,
    customerName,
    deadline,
    count: live.length,
    onOpen: openFirstAlert,
    onDismiss: dismissFirstAlert,
  };
}
