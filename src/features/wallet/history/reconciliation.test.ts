/*
 * Exercises the polling on fake timers and the re-check on stubbed steps, so no test really waits
 * or reaches a server. The polling cases record the moment of each reload, while the re-check
 * cases swap one step at a time and compare the text key, or null, that comes back.
 */
import type { PaymentHistoryReconciliation } from '@orlavo/shared-types/payment';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { pollWhileProcessing, recheckOrder } from './reconciliation';

const listed = (status: PaymentHistoryReconciliation['status']) => [
  { reconciliation: { intentId: 'i1', status, canRecheck: true } },
];
const down = () => Promise.reject(new Error('down'));

describe('polling', () => {
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  test.each([
    { order: 'stays in work', answer: async () => listed('processing'), polls: 12 },
    { order: "can't be read", answer: down, polls: 12 },
    { order: 'only waits', answer: async () => listed('pending'), polls: 1 },
    { order: 'settles', answer: async (poll: number) => (poll < 3 ? listed('processing') : []), polls: 3 },
  ])('asks $polls times for an order that $order', async ({ answer, polls }) => {
    const times: number[] = [];
    const start = Date.now();
    // push returns the new length, so answer gets the poll's number counted from 1. The order that
    // settles is in work at polls 1 and 2 and gone at 3.
    pollWhileProcessing(() => answer(times.push(Date.now() - start)));
    await vi.runAllTimersAsync();
    // No reload happens at once: the first comes at 5000 ms and the twelfth at 60000.
    expect(times).toEqual(Array.from({ length: polls }, (_, poll) => (poll + 1) * 5000));
  });

  test('asks no more once it is ended in the middle of a poll', async () => {
    const reload = vi.fn(async () => {
      // end is assigned before the first timer fires. The answer still says processing, so only
      // the abort can prevent another poll.
      end();
      return listed('processing');
    });
    const end = pollWhileProcessing(reload);
    await vi.runAllTimersAsync();
    expect(reload).toHaveBeenCalledOnce();
  });
});

describe('a re-check', () => {
  const steps = {
    // The answer says queued while the list says closed, so the completed text can only have come
    // from the list.
    request: async () => ({ intentId: 'i1', status: 'queued' as const }),
    refreshBalance: down,
    reload: async () => listed('closed'),
    isCurrent: () => true,
  };

  test.each([
    ['the list, which is newer than the answer', {}, 'completed'],
    ['the answer for an order that is not listed', { reload: async () => [] }, 'pendingDescription'],
    ['that it failed', { request: down }, 'failed'],
    ['that it failed when the list stays old', { reload: down }, 'failed'],
  ])('tells %s', async (_, changes, text) => {
    expect(await recheckOrder('i1', { ...steps, ...changes })).toBe(`payment.reconciliation.${text}`);
  });

  test.each(['request', 'refreshBalance', 'reload'] as const)(
    'tells nothing to whoever left during %s',
    async (step) => {
      // The step clears isThere before it settles, so the very next check must notice.
      let isThere = true;
      const leave = () => {
        isThere = false;
        return steps[step]();
      };
      expect(await recheckOrder('i1', { ...steps, [step]: leave, isCurrent: () => isThere })).toBeNull();
    },
  );
});
