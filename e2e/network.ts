import { networkInterfaces } from 'node:os';
import type { BrowserContext, Page } from 'playwright-core';

const ONLINE = { offline: false, latency: 1, downloadThroughput: -1, uploadThroughput: -1 };

export const hasNetworkCard = () =>
  Object.values(networkInterfaces()).some((card) => card?.some(({ internal }) => !internal));

/** Switches a browser's network. On a machine without one its pages would call themselves offline throughout. */
export function operateNetwork(context: BrowserContext) {
  let isOffline = false;

  async function tellOnline(page: Page) {
    if (isOffline || hasNetworkCard()) return;
    const session = await context.newCDPSession(page);
    await session.send('Network.enable');
    await session.send('Network.overrideNetworkState', ONLINE);
  }

  async function setOffline(offline: boolean) {
    isOffline = offline;
    await context.setOffline(offline);
    await Promise.all(context.pages().map(tellOnline));
  }

  return { tellOnline, setOffline };
}
