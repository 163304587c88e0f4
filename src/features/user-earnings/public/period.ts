export { PeriodIncomeCard, usePeriod } from '../income/PeriodIncomeCard';
