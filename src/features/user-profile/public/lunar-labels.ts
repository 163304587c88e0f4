export { formatLunarDayCn, formatLunarMonthCn } from '../birth-picker/lunar-labels';
