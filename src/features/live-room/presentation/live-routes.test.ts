/*
 * Checks that the bare business path counts as live, while the bare voice path and a merely
 * similar prefix don't.
 */
import { expect, it } from 'vitest';
import { isLiveRoute } from './live-routes';

it.each([
  ['/tencent-business', true],
  ['/tencent-business/anchor', true],
  ['/tencent-voice/audience', true],
  ['/tencent-voice', false],
  ['/tencent-business-card', false],
])('%s fills the screen with a live session: %s', (pathname, isLive) => {
  expect(isLiveRoute(pathname)).toBe(isLive);
});
