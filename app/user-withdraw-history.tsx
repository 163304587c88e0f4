export { UserWithdrawHistoryScreen as default } from '@/features/user-earnings/withdraw/UserWithdrawHistoryScreen';
