/*
 * Checks when loadReviewEligibility asks again and when it stops, by noting the fake time of each
 * request. The service is mocked and the clock starts at 0, so askedAt can be compared exactly.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { getMasterReviewEligibility } from './master-review.service';
import { loadReviewEligibility, masterUnavailable } from './review-eligibility';

vi.mock('./master-review.service', () => ({ getMasterReviewEligibility: vi.fn() }));
afterEach(() => void vi.useRealTimers());

test.each([
  { retries: true, reasons: [], askedAt: [0, 800, 1600, 2400] },
  { retries: true, reasons: ['no_completed_order', 'eligible'], askedAt: [0, 800] },
  { retries: true, reasons: ['already_reviewed'], askedAt: [0] },
  { retries: false, reasons: [], askedAt: [0] },
] as const)(
  'asks again only for an order that may yet complete: %j',
  async ({ retries, reasons, askedAt }) => {
    vi.useFakeTimers({ now: 0 });
    const times: number[] = [];
    vi.mocked(getMasterReviewEligibility).mockImplementation(async (id) => {
      // push returns the new length, so the first call reads reasons[0]. Once the list runs out,
      // the answer is no_completed_order.
      const reason = reasons.at(times.push(Date.now()) - 1) ?? 'no_completed_order';
      return { eligibility: { ...masterUnavailable(id), reason, canSubmit: reason === 'eligible' } };
    });
    const loading = loadReviewEligibility('mali', { retryOnMissingCompletedOrder: retries });
    // The waits between attempts run on fake timers, so these must be run before the promise is
    // awaited, or it would never settle.
    await vi.runAllTimersAsync();
    expect((await loading).reason).toBe(reasons.at(-1) ?? 'no_completed_order');
    expect(times).toEqual(askedAt);
  },
);
