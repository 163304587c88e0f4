/*
 * Takes one WeChat sign-in from app id to code: it registers the app, checks that WeChat is
 * installed, starts to wait under a fresh state, launches the request and reads the answer.
 * Failures it detects itself become WechatLoginClientError, while errors thrown by the injected
 * platform calls pass through unchanged. The registered id and the progress flag belong to each
 * created client.
 */
import type { WechatAuthRequest, WechatAuthResponse } from '@/platform/wechat';
import { type WechatSignals, waitForWechatAuthResponse } from './wait-for-wechat';
import { WechatLoginClientError } from './wechat-login-error';

const SCOPE = 'snsapi_userinfo';

interface WechatLoginClientDependencies extends WechatSignals {
  registerApp(appId: string): Promise<{ registered: boolean }>;
  isInstalled(): Promise<{ installed: boolean }>;
  requestAuth(request: WechatAuthRequest): Promise<{ accepted: boolean }>;
  createState(): string;
}

// Asks WeChat who is signing in, one attempt at a time.
export function createWechatLoginClient(wechat: WechatLoginClientDependencies) {
  let registeredAppId: string | null = null;
  let isInProgress = false;

  async function register(appId: string) {
    if (appId === registeredAppId) return;
    // An empty id never reaches WeChat and counts as a failed registration.
    const { registered } = appId ? await wechat.registerApp(appId) : { registered: false };
    if (!registered) throw new WechatLoginClientError('WECHAT_REGISTRATION_FAILED');
    // Set only after success, so the next attempt tries a failed registration again.
    registeredAppId = appId;
  }

  async function askWechat(): Promise<WechatAuthResponse> {
    const state = wechat.createState();
    // Listens first: the answer may come at once.
    const answer = waitForWechatAuthResponse(wechat, state);
    try {
      const { accepted } = await wechat.requestAuth({ scope: SCOPE, state });
      if (!accepted) throw new WechatLoginClientError('WECHAT_AUTH_LAUNCH_FAILED');
    } catch (error) {
      // Without this, the listeners and the deadline of the wait would outlive a launch that
      // failed.
      answer.cancel();
      throw error;
    }
    answer.markLaunched();
    return answer.promise;
  }

  return {
    // Answers the code with which the server finds out who it is.
    async authorize(appId: string): Promise<string> {
      // Thrown before the try, so a refused call doesn't run the finally and clear the flag of the
      // attempt still under way.
      if (isInProgress) throw new WechatLoginClientError('WECHAT_AUTH_IN_PROGRESS');
      isInProgress = true;
      try {
        await register(appId.trim());
        const { installed } = await wechat.isInstalled();
        if (!installed) throw new WechatLoginClientError('WECHAT_NOT_INSTALLED');
        // Awaited inside the try, which keeps the flag set until the wait is over.
        return readCode(await askWechat());
      } finally {
        isInProgress = false;
      }
    },
  };
}

function readCode({ status, code, errCode, errStr }: WechatAuthResponse): string {
  // A success without a code falls through to the last throw.
  if (status === 'success' && code) return code;
  if (status === 'cancelled') throw new WechatLoginClientError('WECHAT_AUTH_CANCELLED');
  if (status === 'denied') throw new WechatLoginClientError('WECHAT_AUTH_DENIED');
  throw new WechatLoginClientError('WECHAT_AUTH_FAILED', errCode, errStr);
}
