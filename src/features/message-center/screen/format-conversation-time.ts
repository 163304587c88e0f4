/**
 * Labels a conversation with the clock time if it is from today, the weekday if it is under seven
 * days old, and month and day otherwise.
 */
const WEEK_MS = 7 * 86_400_000;
// Browsers have no Khmer names of their own.
const KHMER_WEEKDAYS = ['អាទិត្យ', 'ចន្ទ', 'អង្គារ', 'ពុធ', 'ព្រហស្បតិ៍', 'សុក្រ', 'សៅរ៍'];

export function formatConversationTime(at: string, locale: string) {
  const time = new Date(at);
  const now = new Date();
  if (time.toDateString() === now.toDateString())
    return time.toLocaleTimeString(locale, { hour: '2-digit', minute: '2-digit' });
  // A time ahead of now gives a negative difference, so it counts as recent.
  const isRecent = now.getTime() - time.getTime() < WEEK_MS;
  if (isRecent && locale === 'km') return KHMER_WEEKDAYS[time.getDay()] ?? '';
  return time.toLocaleDateString(
    locale,
    isRecent ? { weekday: 'short' } : { month: '2-digit', day: '2-digit' },
  );
}
