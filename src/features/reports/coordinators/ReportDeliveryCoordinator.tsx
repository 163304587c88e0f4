import { useStoreRecovery } from '@/features/billing/public/recovery';
import { hasOpenOrders } from '../store-orders/has-open-orders';

const RECOVERY = {
  hasOpenPurchases: hasOpenOrders,
  loadDelivery: async () => (await import('../store-orders/deliver-store-orders')).deliverStoreOrders,
};

/** Brings the reports that were paid for at the store while the app had gone. */
export function ReportDeliveryCoordinator(): null {
  useStoreRecovery(RECOVERY);
  return null;
}
