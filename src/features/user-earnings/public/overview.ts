export { USER_EARNINGS_QUERY_KEY, useUserEarningsOverview } from '../hooks/use-user-earnings';
