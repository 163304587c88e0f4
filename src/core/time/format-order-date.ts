import { formatDate } from './format-date';

const DAY = { year: 'numeric', month: 'short', day: 'numeric' } as const;

export const formatOrderDay = (value: Date | string, locale: string) => formatDate(value, locale, DAY);

/** Chinese readers get the 24-hour clock. */
export const formatOrderDate = (value: Date | string, locale: string) =>
  formatDate(value, locale, {
    ...DAY,
    minute: '2-digit',
    ...(locale.startsWith('zh') ? { hour: '2-digit', hourCycle: 'h23' } : { hour: 'numeric', hour12: true }),
  });
