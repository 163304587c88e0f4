import { getApiBaseUrl } from './server-address';

// Many contracts take https addresses only, so the sandbox names its files under a host that doesn't exist.
const SANDBOX_MEDIA = 'https://media.orlavo.example/';

// Where a picture, sound or film that the server names is fetched. Real addresses stay as they are.
export function resolveMediaUrl(url: string): string {
  return url.startsWith(SANDBOX_MEDIA) ? resolveMediaUrlsIn(url) : url;
}

// The same for every address in a piece of markup.
export function resolveMediaUrlsIn(markup: string): string {
  const origin = /^https?:\/\/[^/]+/i.exec(getApiBaseUrl())?.[0] ?? '';
  return markup.replaceAll(SANDBOX_MEDIA, `${origin}/media/`);
}
