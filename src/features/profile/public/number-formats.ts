export { formatCompactCount, UNKNOWN_NUMBER } from '../me/number-formats';
