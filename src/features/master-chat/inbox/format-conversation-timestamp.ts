/*
 * Turns a conversation's time into a short label: hour and minute for today, month and day within
 * this year, and the year as well for other years.
 */
import { formatDate } from '@/core/time/format-date';

// In the device's own language.
export function formatConversationTimestamp(previewTimestamp: number | null, updatedAt: string): string {
  // A preview time of 0 counts as missing, just as null does, and updatedAt is used instead.
  const time = new Date(previewTimestamp || updatedAt);
  const now = new Date();
  if (time.toDateString() === now.toDateString())
    return formatDate(time, undefined, { hour: '2-digit', minute: '2-digit' });
  const year = time.getFullYear() === now.getFullYear() ? undefined : 'numeric';
  return formatDate(time, undefined, { year, month: 'numeric', day: 'numeric' });
}
