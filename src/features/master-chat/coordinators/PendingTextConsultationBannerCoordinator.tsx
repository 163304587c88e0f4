import { LatePart } from '@/ui/states/LatePart';

const load = async () => (await import('../pending-orders/PendingOrders')).PendingOrders;

/** Tells a master, on whatever screen they are, of the orders that wait for their first reply. */
export const PendingTextConsultationBannerCoordinator = () => <LatePart load={load} />;
