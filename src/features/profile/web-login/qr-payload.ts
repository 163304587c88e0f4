import { webLocaleSchema, webLoginTicketIdSchema } from '@orlavo/shared-types/web-login';
import { WEB_LOGIN_QR_HOSTS } from '@/core/addresses/own-web-hosts';

const PATH = new RegExp(`^/(?:${webLocaleSchema.options.join('|')})/web-login/?$`);

function parseUrl(text: string): URL | null {
  try {
    return new URL(text);
  } catch {
    return null;
  }
}

/** The ticket in a code of our web site's login page, and null for any other code. */
export function parseWebLoginQrPayload(text: string): { ticketId: string } | null {
  const url = parseUrl(text);
  if (url?.protocol !== 'https:' || url.username || url.password) return null;
  if (!WEB_LOGIN_QR_HOSTS.includes(url.hostname) || !PATH.test(url.pathname)) return null;
  const ticketId = webLoginTicketIdSchema.safeParse(url.searchParams.get('t'));
  return ticketId.success ? { ticketId: ticketId.data } : null;
}
