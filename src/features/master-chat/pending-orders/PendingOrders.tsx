/*
 * Mounts the waiting-order banner for a signed-in user; the user id is its key, so another user
 * starts with no dismissed orders of the last one.
 */
import { useUserId } from '@/store/auth.store';
import { PendingOrderBanner } from './PendingOrderBanner';
import { usePendingOrders } from './use-pending-orders';

export function PendingOrders() {
  const userId = useUserId();
  return userId ? <OrdersOfUser key={userId} /> : null;
}

function OrdersOfUser() {
  const banner = usePendingOrders();
  return banner && <PendingOrderBanner {...banner} />;
}
