export { MyOrdersScreen as default } from '@/features/orders/my-orders/MyOrdersScreen';
