export { MasterIncomeDetailsScreen as default } from '@/features/master/earnings/MasterIncomeDetailsScreen';
