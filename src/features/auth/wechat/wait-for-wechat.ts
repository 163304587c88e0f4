import type { AppActivity } from '@/platform/app-state';
import type { WechatAuthResponse, WechatAuthResponseListener } from '@/platform/wechat';
import { WechatLoginClientError, type WechatLoginErrorCode } from './wechat-login-error';

const DEADLINE_MS = 120_000;
// Who has come back from WeChat for so long without an answer has decided nothing there.
const RETURN_GRACE_MS = 2000;

export interface WechatSignals {
  addAuthResponseListener(listener: WechatAuthResponseListener): { remove(): void };
  subscribeAppActivity(listener: (activity: AppActivity) => void): () => void;
}

// Waits for the answer that carries this state. Any other belongs to an earlier attempt, or to nobody.
export function waitForWechatAuthResponse(signals: WechatSignals, state: string) {
  let isOver = false;
  let isLaunched = false;
  let place: 'here' | 'in WeChat' | 'back' = 'here';
  let interruption: ReturnType<typeof setTimeout> | undefined;
  let resolve: (response: WechatAuthResponse) => void;
  let reject: (error: WechatLoginClientError) => void;
  const promise = new Promise<WechatAuthResponse>((...outcomes) => {
    [resolve, reject] = outcomes;
  });

  const fail = (code: WechatLoginErrorCode) => {
    stop();
    reject(new WechatLoginClientError(code));
  };
  const deadline = setTimeout(() => fail('WECHAT_AUTH_TIMEOUT'), DEADLINE_MS);

  function watchReturn() {
    if (isOver || !isLaunched || place !== 'back') return;
    interruption ??= setTimeout(() => fail('WECHAT_AUTH_INTERRUPTED'), RETURN_GRACE_MS);
  }

  const answers = signals.addAuthResponseListener((response) => {
    if (response.state !== state) return;
    stop();
    resolve(response);
  });
  const unsubscribe = signals.subscribeAppActivity((activity) => {
    if (activity === 'background') {
      place = 'in WeChat';
      clearTimeout(interruption);
      interruption = undefined;
    } else if (activity === 'active' && place === 'in WeChat') {
      place = 'back';
      watchReturn();
    }
  });

  function stop() {
    isOver = true;
    clearTimeout(deadline);
    clearTimeout(interruption);
    answers.remove();
    unsubscribe();
  }

  return {
    promise,
    // The user may have been there and back before the launch is confirmed.
    markLaunched() {
      isLaunched = true;
      watchReturn();
    },
    cancel: stop,
  };
}
