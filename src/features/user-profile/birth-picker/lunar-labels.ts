/**
 * Writes lunar months and days in Chinese. A leap month gets 闰 in front; day 8 becomes 初八, 15 十五
 * and 23 廿三.
 */
const MONTHS = [
  '正月',
  '二月',
  '三月',
  '四月',
  '五月',
  '六月',
  '七月',
  '八月',
  '九月',
  '十月',
  '冬月',
  '腊月',
];
const DIGITS = ['', '一', '二', '三', '四', '五', '六', '七', '八', '九', '十'];

export const formatLunarMonthCn = (month: number, isLeapMonth: boolean): string =>
  `${isLeapMonth ? '闰' : ''}${MONTHS[month - 1] ?? ''}`;

export function formatLunarDayCn(day: number): string {
  if (day <= 10) return `初${DIGITS[day] ?? ''}`;
  // 20 and 30 need their own words, as their last digit has none.
  if (day === 20) return '二十';
  if (day === 30) return '三十';
  return `${day < 20 ? '十' : '廿'}${DIGITS[day % 10]}`;
}
