/*
 * Runs the WeChat login client against a fake WeChat held in memory, with fake timers so that long
 * waits cost no time. Each test starts an attempt, plays the answers or the app's moves to and
 * from the foreground by hand, and checks how the attempt ends. Both finish by counting leftovers,
 * so a listener or timer that outlives its attempt fails the test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { AppActivity } from '@/platform/app-state';
import type { WechatAuthResponse, WechatAuthResponseListener } from '@/platform/wechat';
import { createWechatLoginClient } from './wechat-login-client';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const success = (state: string): WechatAuthResponse => ({
  state,
  status: 'success',
  code: `code of ${state}`,
  errCode: 0,
  errStr: null,
});

/**
 * onLaunch runs inside requestAuth, before the launch is reported as accepted, which lets a test
 * answer while the client is still launching.
 */
function openWechat({ onLaunch = () => {} }: { onLaunch?: (state: string) => void } = {}) {
  const listeners = new Set<WechatAuthResponseListener>();
  const watchers = new Set<(activity: AppActivity) => void>();
  const registerApp = vi.fn(async () => ({ registered: true }));
  let attempts = 0;
  const client = createWechatLoginClient({
    registerApp,
    isInstalled: async () => ({ installed: true }),
    requestAuth: async ({ state }) => {
      onLaunch(state);
      return { accepted: true };
    },
    addAuthResponseListener(listener) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
    subscribeAppActivity(watcher) {
      watchers.add(watcher);
      return () => watchers.delete(watcher);
    },
    // Numbered states let a test name the very attempt it answers: the first one waits for
    // "attempt 1".
    createState: () => `attempt ${++attempts}`,
  });
  return {
    client,
    registerApp,
    answer: (response: WechatAuthResponse) => listeners.forEach((listener) => void listener(response)),
    goTo: (activity: AppActivity) => watchers.forEach((watcher) => void watcher(activity)),
    // Adds up answer listeners, activity watchers and pending timers; a settled attempt should
    // leave 0.
    countLeftovers: () => listeners.size + watchers.size + vi.getTimerCount(),
  };
}

it('takes only the answer to its own question, even one that comes at once', async () => {
  const wechat = openWechat({
    onLaunch: (state) => {
      wechat.answer(success('somebody else'));
      if (state === 'attempt 1') wechat.answer(success(state));
    },
  });
  expect(await wechat.client.authorize('wx1')).toBe('code of attempt 1');

  const second = wechat.client.authorize('wx1');
  await expect(wechat.client.authorize('wx1')).rejects.toMatchObject({ code: 'WECHAT_AUTH_IN_PROGRESS' });
  // Lets the awaits before the launch finish, so the second attempt is listening when the answers
  // below arrive.
  await vi.advanceTimersByTimeAsync(0);
  // Carries the state of the finished attempt and must be passed over. The next answer has the
  // right state but no code, so it fails although its status is success.
  wechat.answer(success('attempt 1'));
  wechat.answer({ ...success('attempt 2'), code: null, errCode: -1, errStr: 'no code' });
  await expect(second).rejects.toMatchObject({ code: 'WECHAT_AUTH_FAILED', nativeErrStr: 'no code' });
  // The second attempt uses the same app id and must not register it again.
  expect(wechat.registerApp).toHaveBeenCalledTimes(1);
  expect(wechat.countLeftovers()).toBe(0);
});

it('gives up two seconds after the user has come back to stay', async () => {
  const wechat = openWechat();
  const attempt = wechat.client.authorize('wx1').catch(({ code }) => code);
  await vi.advanceTimersByTimeAsync(0);
  // Neither leaves the app, nor comes back to it.
  for (const activity of ['inactive', 'active', 'background', 'inactive'] as const) {
    wechat.goTo(activity);
    await vi.advanceTimersByTimeAsync(2000);
  }
  wechat.goTo('active');
  await vi.advanceTimersByTimeAsync(1999);
  // Leaves again one millisecond before the grace period ends, which must drop that timer.
  wechat.goTo('background');
  await vi.advanceTimersByTimeAsync(60_000);
  // The answer listener, the activity watcher and the deadline remain: 8,000 + 1,999 + 60,000 ms
  // have passed, short of the deadline's 120,000.
  expect(wechat.countLeftovers()).toBe(3);
  wechat.goTo('active');
  await vi.advanceTimersByTimeAsync(2000);
  expect(await attempt).toBe('WECHAT_AUTH_INTERRUPTED');
  expect(wechat.countLeftovers()).toBe(0);
});
