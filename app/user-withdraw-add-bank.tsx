export { UserWithdrawAddBankScreen as default } from '@/features/user-earnings/withdraw/UserWithdrawAddBankScreen';
