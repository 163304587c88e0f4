/** In the device's time zone. Chinese readers get the 24-hour clock. */
export function formatOrderDate(value: Date | string, locale: string): string {
  const clock = locale.startsWith('zh')
    ? ({ hour: '2-digit', hourCycle: 'h23' } as const)
    : ({ hour: 'numeric', hour12: true } as const);
  return new Date(value).toLocaleString(locale, {
    year: 'numeric',
    month: 'short',
    day: 'numeric',
    minute: '2-digit',
    ...clock,
  });
}
