/*
 * Formats a conversation's last activity more coarsely the older it is: a time for today, a
 * weekday within a week, otherwise day and month.
 */
import { DAY_MS } from '@/core/time/duration';
import { formatDate } from '@/core/time/format-date';

const WEEK_MS = 7 * DAY_MS;

export function formatConversationTime(at: string, locale: string) {
  const time = new Date(at);
  const now = new Date();
  // Compares calendar days in the device's time zone, not elapsed hours: 23:50 seen at 00:10 is
  // already shown as a weekday.
  if (time.toDateString() === now.toDateString())
    return formatDate(time, locale, { hour: '2-digit', minute: '2-digit' });
  // At exactly seven days the date takes over, as the weekday would be the same as today's.
  const isRecent = now.getTime() - time.getTime() < WEEK_MS;
  return formatDate(time, locale, isRecent ? { weekday: 'short' } : { month: '2-digit', day: '2-digit' });
}
