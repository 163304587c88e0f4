import { getApiBaseUrl } from './server-address';

// Many contracts take https addresses only, so the sandbox names its files under a host that doesn't exist.
const SANDBOX_MEDIA = 'https://media.orlavo.example/';

// Where a picture, sound or film that the server names is fetched. Real addresses stay as they are.
export function resolveMediaUrl(url: string): string {
  if (!url.startsWith(SANDBOX_MEDIA)) return url;
  const origin = /^https?:\/\/[^/]+/i.exec(getApiBaseUrl())?.[0] ?? '';
  return `${origin}/media/${url.slice(SANDBOX_MEDIA.length)}`;
}
