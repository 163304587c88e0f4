/*
 * Checks how readLiveSummary chooses between the summary it is given and the one in hostedLive,
 * and between the names of a figure.
 */
import { expect, test, vi } from 'vitest';
import { hostedLive } from '@/features/live-kit/session/hosted-live';
import { readLiveSummary } from './live-summary';

vi.mock('@/platform/live-bridge', () => import('@/features/live-kit/testing/native'));

test('reads the figures by either name, and falls back on what the host has left', () => {
  // A zero counts as absent, so totalDuration gives way to the 59,999 under duration.
  hostedLive.summaryData = { totalDuration: 0, duration: 59_999, viewerCount: 4, totalMessageSent: 7 };
  const left = { durationMs: 59_999, viewers: 4, messages: 7, giftCoins: 0, gifters: 0, likes: 0 };
  expect(readLiveSummary(undefined)).toEqual(left);
  expect(readLiveSummary({ giftCount: '12', likeCount: {} })).toEqual({
    durationMs: 0,
    viewers: 0,
    messages: 0,
    giftCoins: 12,
    gifters: 0,
    likes: 0,
  });
});
