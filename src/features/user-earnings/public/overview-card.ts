export { UserEarningsOverviewCard } from '../attic/UserEarningsOverviewCard';
