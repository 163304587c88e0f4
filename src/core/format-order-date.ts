// Browsers have no Khmer names for the months.
const dayIn = (locale: string): [string, Intl.DateTimeFormatOptions] =>
  locale.startsWith('km')
    ? ['en-GB', { year: 'numeric', month: 'numeric', day: 'numeric' }]
    : [locale, { year: 'numeric', month: 'short', day: 'numeric' }];

/** In the device's time zone. */
export const formatOrderDay = (value: Date | string, locale: string) =>
  new Date(value).toLocaleDateString(...dayIn(locale));

/** In the device's time zone. Chinese readers get the 24-hour clock. */
export function formatOrderDate(value: Date | string, locale: string): string {
  const clock = locale.startsWith('zh')
    ? ({ hour: '2-digit', hourCycle: 'h23' } as const)
    : ({ hour: 'numeric', hour12: true } as const);
  const [language, day] = dayIn(locale);
  return new Date(value).toLocaleString(language, { ...day, minute: '2-digit', ...clock });
}
