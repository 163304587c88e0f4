export { MasterWithdrawAddBankScreen as default } from '@/features/master/earnings/MasterWithdrawAddBankScreen';
