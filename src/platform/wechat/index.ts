import { requireOptionalNativeModule } from 'expo';
import type { WechatAuthRequest, WechatAuthResponseListener } from './types';

export type { WechatAuthRequest, WechatAuthResponse, WechatAuthResponseListener } from './types';

interface WechatOpenSdk {
  registerAppAsync(appId: string): Promise<{ registered: boolean }>;
  isInstalledAsync(): Promise<{ installed: boolean }>;
  requestAuthAsync(request: WechatAuthRequest): Promise<{ accepted: boolean }>;
  addListener(event: 'authResponse', listener: WechatAuthResponseListener): { remove(): void };
}

// Present in the builds that link WeChat's SDK. Without it WeChat counts as not installed.
const sdk = requireOptionalNativeModule<WechatOpenSdk>('WechatOpenSdk');

export const registerWechatAppAsync = async (appId: string): Promise<{ registered: boolean }> =>
  sdk?.registerAppAsync(appId) ?? { registered: false };

export const isWechatInstalledAsync = async (): Promise<{ installed: boolean }> =>
  sdk?.isInstalledAsync() ?? { installed: false };

// Opens WeChat. Its answer comes to the listeners below.
export const requestWechatAuthAsync = async (request: WechatAuthRequest): Promise<{ accepted: boolean }> =>
  sdk?.requestAuthAsync(request) ?? { accepted: false };

export const addWechatAuthResponseListener = (listener: WechatAuthResponseListener): { remove(): void } =>
  sdk?.addListener('authResponse', listener) ?? { remove() {} };
