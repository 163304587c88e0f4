import { fetch } from './network';

const LINS_CHOICE = /id="lin" href="([^"]+)"/;
const WAY_BACK = /id="app" href="([^"]+)"/;

async function findLink(address: string, link: RegExp): Promise<string> {
  const [, target = ''] = link.exec(await (await fetch(address)).text()) ?? [];
  return target.replaceAll('&amp;', '&');
}

/** Signs in as Lin on a provider's page, which has to lead back into the app. */
export async function signInOnPage(address: string, redirectUrl: string) {
  const returned = await findLink(address, LINS_CHOICE);
  const url = (await findLink(returned, WAY_BACK)) + new URL(returned).hash;
  return url.startsWith(redirectUrl) ? { type: 'success', url } : { type: 'cancel' };
}
