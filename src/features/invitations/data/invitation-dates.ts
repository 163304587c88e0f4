/*
 * Formats invitation timestamps for display, giving an empty string for an unreadable one.
 */
import { getDayKey } from '@/core/day-key';
import { formatStoredDate } from '@/features/user-profile/public/dates';

const CLOCK = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;
const DAY = { day: '2-digit', year: 'numeric' } as const;

/** "05/03/2024": in English, the 3rd of May. Browsers have no Khmer dates, whose digits stand as British ones do. */
export function formatInvitationDate(invitedAt: string, locale: string): string {
  // For the same day 'en' gives 05/03/2024 and 'fr' gives 03/05/2024.
  const date = new Date(invitedAt);
  if (Number.isNaN(date.getTime())) return '';
  return date.toLocaleDateString(locale === 'km' ? 'en-GB' : locale, { ...DAY, month: '2-digit' });
}

/** "03 May 2024, 14:07" */
export function formatInvitationTime(invitedAt: string, locale: string): string {
  const date = new Date(invitedAt);
  if (Number.isNaN(date.getTime())) return '';
  // Khmer is put together from two parts: the day from formatStoredDate and a 24-hour British
  // clock.
  if (locale === 'km')
    return `${formatStoredDate(getDayKey(date), locale)} ${date.toLocaleTimeString('en-GB', CLOCK)}`;
  // 'en-US' matches too, so English puts the day first here.
  return date.toLocaleString(/^en/i.test(locale) ? 'en-GB' : locale, { ...DAY, month: 'short', ...CLOCK });
}
