function format(invitedAt: string, locale: string, options: Intl.DateTimeFormatOptions): string {
  const date = new Date(invitedAt);
  if (Number.isNaN(date.getTime())) return '';
  return new Intl.DateTimeFormat(locale, { day: '2-digit', year: 'numeric', ...options }).format(date);
}

/** "05/03/2024": in English, the 3rd of May. */
export const formatInvitationDate = (invitedAt: string, locale: string) =>
  format(invitedAt, locale, { month: '2-digit' });

/** "03 May 2024, 14:07" */
export const formatInvitationTime = (invitedAt: string, locale: string) =>
  format(invitedAt, /^en/i.test(locale) ? 'en-GB' : locale, {
    month: 'short',
    hour: '2-digit',
    minute: '2-digit',
    hourCycle: 'h23',
  });
