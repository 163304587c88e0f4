export { useUserEarningsOverview } from '../income/use-user-earnings';
