/*
 * Shows that two ends of one session share a request, and that a summary asked for meanwhile waits
 * for it even if it fails.
 */
import { expect, it, vi } from 'vitest';
import { apiPost } from '@/services/api';
import { signInAs } from '@/store/testing/device';
import { endRealtimeCallSession, getRealtimeCallSessionSummary } from './realtime-call.service';

vi.mock('@/services/api', async (original) => ({
  ...(await original<object>()),
  buildApiUrl: (path: string) => path,
  apiPost: vi.fn(),
}));

it('ends once, and asks for the summary only when the end has settled', async () => {
  signInAs('lin');
  let failEnd = (_: Error) => {};
  // Each post gets this same promise, so the summary is rejected too; only the order of paths
  // matters.
  vi.mocked(apiPost).mockReturnValue(
    new Promise((_, reject) => {
      failEnd = reject;
    }),
  );
  const paths = () => vi.mocked(apiPost).mock.calls.map(([path]) => path);
  const all = Promise.allSettled([
    endRealtimeCallSession('a/b'),
    endRealtimeCallSession('a/b'),
    getRealtimeCallSessionSummary('a/b'),
  ]);
  // One timer turn lets waiting promise steps run, which would reveal a summary sent too early.
  await new Promise((resolve) => setTimeout(resolve));
  expect(paths()).toEqual(['/realtime-call/sessions/a%2Fb/end']);
  failEnd(new Error('down'));
  await all;
  expect(paths().slice(1)).toEqual(['/realtime-call/sessions/a%2Fb/summary']);
});
