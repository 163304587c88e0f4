/*
 * Formats message days and times in the app's chosen locale, and compares days by the device's
 * local calendar.
 */
import { formatDate } from '@/core/time/format-date';
import { useLocaleStore } from '@/store/locale.store';

/**
 * Reads the store at the moment of the call; it does not subscribe a component to changes.
 */
const language = () => useLocaleStore.getState().locale;

export const isSameDay = (one: number, other: number) =>
  new Date(one).toDateString() === new Date(other).toDateString();

export function formatMessageDay(timestamp: number, today: string, yesterday: string) {
  const now = new Date();
  if (isSameDay(timestamp, now.getTime())) return today;
  // setDate returns the new time and steps a calendar day, not 24 hours; on the 1st it lands on
  // the previous month's last day.
  if (isSameDay(timestamp, now.setDate(now.getDate() - 1))) return yesterday;
  return formatDate(timestamp, language(), { month: 'short', day: 'numeric' });
}

export const formatMessageTime = (timestamp: number) =>
  Number.isFinite(timestamp) ? formatDate(timestamp, language(), { hour: '2-digit', minute: '2-digit' }) : '';
