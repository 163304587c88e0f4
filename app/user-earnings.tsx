export { UserEarningsScreen as default } from '@/features/user-earnings/income/UserEarningsScreen';
