export { UserWithdrawScreen as default } from '@/features/user-earnings/withdraw/UserWithdrawScreen';
