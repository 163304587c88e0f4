/*
 * Formats invitation times for display, giving an empty text for a date that can't be parsed. The
 * long form uses en-GB for English tags to put the day before the month.
 */
import { formatDate } from '@/core/time/format-date';

const DAY = { day: '2-digit', year: 'numeric' } as const;
/**
 * With h23, midnight is 00 and not 24.
 */
const CLOCK = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;

const format = (date: string, locale: string, form: Intl.DateTimeFormatOptions) =>
  Number.isNaN(Date.parse(date)) ? '' : formatDate(date, locale, form);

/** "05/03/2024": in English, the 3rd of May. */
export const formatInvitationDate = (invitedAt: string, locale: string): string =>
  format(invitedAt, locale, { ...DAY, month: '2-digit' });

/** "03 May 2024, 14:07" */
export const formatInvitationTime = (invitedAt: string, locale: string): string =>
  format(invitedAt, /^en/i.test(locale) ? 'en-GB' : locale, { ...DAY, month: 'short', ...CLOCK });
