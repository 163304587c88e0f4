export { formatStoredDate } from '../utils/date-locale';
