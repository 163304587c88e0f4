export { MyVouchersScreen as default } from '@/features/newcomer-consultation/vouchers/MyVouchersScreen';
