import { buildSettings } from '../build-settings';
import { hostsIn } from './own-web-hosts';
import { getApiBaseUrl } from './server-address';

// Many contracts take https addresses only, so the sandbox names its files under a host that doesn't exist.
const SANDBOX_MEDIA = 'https://media.orlavo.example/';

const PICTURE_HOSTS = [
  ...hostsIn(buildSettings.mediaHosts),
  new URL(buildSettings.imageBaseUrl).hostname,
  // Google's and WeChat's, from where a newcomer may bring their picture along.
  'lh3.googleusercontent.com',
  'thirdwx.qlogo.cn',
  'wx.qlogo.cn',
];

const NOWHERE = 'data:,';

// Where a picture, sound or film that the server names is fetched. Real addresses stay as they are.
export function resolveMediaUrl(url: string): string {
  return url.startsWith(SANDBOX_MEDIA) ? resolveMediaUrlsIn(url) : url;
}

// The same for every address in a piece of markup.
export function resolveMediaUrlsIn(markup: string): string {
  const origin = /^https?:\/\/[^/]+/i.exec(getApiBaseUrl())?.[0] ?? '';
  return markup.replaceAll(SANDBOX_MEDIA, `${origin}/media/`);
}

// The same for a picture that anybody may have chosen. A stranger's server would learn of everybody who sees it, so
// it isn't asked, and the picture fails to load.
export function resolvePictureUrl(url: string): string {
  if (!URL.canParse(url)) return NOWHERE;
  const { protocol, hostname, href } = new URL(url);
  // On the device itself, such as one that was just picked.
  if (!/^https?:$/.test(protocol)) return url;
  return PICTURE_HOSTS.includes(hostname) ? resolveMediaUrl(href) : NOWHERE;
}
