export { formatCoins } from '../format-coins';
