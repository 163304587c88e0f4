export { UserEarningsOverviewCard } from '../income/UserEarningsOverviewCard';
