export { useUserEarningsOverview } from '../hooks/use-user-earnings';
