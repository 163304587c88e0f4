export { formatStoredDate, getMonthNames } from '../utils/date-locale';
