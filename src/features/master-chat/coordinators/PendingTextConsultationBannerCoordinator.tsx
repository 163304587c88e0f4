import { PendingOrders } from '../pending-orders/PendingOrders';

/** Tells a master, on whatever screen they are, of the orders that wait for their first reply. */
export const PendingTextConsultationBannerCoordinator = () => <PendingOrders />;
