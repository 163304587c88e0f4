export { MasterWithdrawScreen as default } from '@/features/master/earnings/MasterWithdrawScreen';
