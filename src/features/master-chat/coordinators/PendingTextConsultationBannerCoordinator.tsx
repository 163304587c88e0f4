import { latePart } from '@/ui/late-part';

/** Tells a master, on whatever screen they are, of the orders that wait for their first reply. */
export const PendingTextConsultationBannerCoordinator = latePart(
  async () => (await import('../pending-orders/PendingOrders')).PendingOrders,
);
