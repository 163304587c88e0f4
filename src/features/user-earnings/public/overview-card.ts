export { formatUserEarningsAmount } from '../income/format-amount';
export { UserEarningsOverviewCard } from '../income/UserEarningsOverviewCard';
