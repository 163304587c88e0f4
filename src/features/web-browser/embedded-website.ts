import { WEB_LOGIN_QR_HOSTS } from '@/core/addresses/own-web-hosts';

export type EmbeddedWebsiteResult =
  | { ok: true; website: { hostname: string; url: string } }
  | { ok: false; reason: 'invalid-url' | 'non-web-scheme' | 'missing-user-id' };

function parse(text: string): URL | null {
  try {
    return new URL(text.trim());
  } catch {
    return null;
  }
}

// The browser opens pages of the web and nothing else.
export function validateEmbeddedWebsite(text: string): EmbeddedWebsiteResult {
  const url = parse(text);
  if (!url) return { ok: false, reason: 'invalid-url' };
  if (url.protocol !== 'http:' && url.protocol !== 'https:') return { ok: false, reason: 'non-web-scheme' };
  return { ok: true, website: { hostname: url.hostname, url: url.href } };
}

// The address of a page that is to know who opened it. Only our own pages are told: anybody can print an address.
export function prepareAuthenticatedWebsite(text: string, userId?: string | null): EmbeddedWebsiteResult {
  const result = validateEmbeddedWebsite(text);
  if (!result.ok) return result;
  const visitor = userId?.trim();
  if (!visitor) return { ok: false, reason: 'missing-user-id' };

  const url = new URL(result.website.url);
  if (url.protocol !== 'https:' || !WEB_LOGIN_QR_HOSTS.includes(url.hostname)) return result;
  // Takes the place of one that the address brings along: a page may trust the first that it reads.
  url.searchParams.set('userId', visitor);
  return { ok: true, website: { hostname: url.hostname, url: url.href } };
}
