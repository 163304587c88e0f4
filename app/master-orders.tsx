export { MasterOrdersScreen as default } from '@/features/orders/master-orders/MasterOrdersScreen';
