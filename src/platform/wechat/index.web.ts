import { buildSettings, resolveServerAddress } from '@/core/build-settings';
import { leaveAppFor } from '../app-state/other-app';
import type { WechatAuthRequest, WechatAuthResponseListener } from './types';

export type { WechatAuthRequest, WechatAuthResponse, WechatAuthResponseListener } from './types';

// A page of the web site plays WeChat here.
const listeners = new Set<WechatAuthResponseListener>();

export const registerWechatAppAsync = async (_appId: string): Promise<{ registered: boolean }> => ({
  registered: true,
});

export const isWechatInstalledAsync = async (): Promise<{ installed: boolean }> => ({ installed: true });

export async function requestWechatAuthAsync({
  scope,
  state,
}: WechatAuthRequest): Promise<{ accepted: boolean }> {
  const address = resolveServerAddress(`${buildSettings.webBaseUrl}/wechat/app`);
  const page = window.open(
    `${address}?${new URLSearchParams({ scope, state })}`,
    '_blank',
    'popup,width=480,height=680',
  );
  if (!page) return { accepted: false };

  const receive = ({ source, data }: MessageEvent) => {
    if (source !== page) return;
    for (const listener of listeners) listener(data);
    // Whoever signs in again at once is here, and not still there.
    close();
  };
  window.addEventListener('message', receive);
  const close = leaveAppFor(page, () => window.removeEventListener('message', receive));
  return { accepted: true };
}

export function addWechatAuthResponseListener(listener: WechatAuthResponseListener): { remove(): void } {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
}
