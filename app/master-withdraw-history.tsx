export { MasterWithdrawHistoryScreen as default } from '@/features/master/earnings/MasterWithdrawHistoryScreen';
