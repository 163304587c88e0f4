/*
 * Checks how a wallet payment is followed to its end, with the wallets and the API replaced by
 * mocks. The table feeds a row of order statuses to the polling, and fixes both the status it ends
 * with and the times of its requests. The last test sets the two entry points side by side, since
 * they treat the same failure differently.
 */
import type { CreateNativePaymentOrderResponse } from '@orlavo/shared-types/payment';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { apiGet } from '@/services/api';
import { invokeNativePayment, startNativePaymentOrder } from './native-payment';

/**
 * `vi.mock` is moved above the imports, so what its factory uses has to be hoisted too. The mock
 * hands out this very object, and a test changes the result by writing to it.
 */
const wallet = vi.hoisted(() => ({ resultStatus: '9000' }));
vi.mock('@/platform/wallet-apps', () => ({
  payWithAlipayAsync: async () => wallet,
  // No answer at all, which counts as silence and not as a failure, so the order is still
  // followed.
  payWithWechatAsync: async () => null,
}));
vi.mock('@/services/api', async (original) => ({
  ...(await original()),
  apiGet: vi.fn(),
  // Every refresh of the wallet fails.
  apiPost: () => Promise.reject(new Error('Down')),
}));

const ALIPAY = {
  orderId: 'o',
  provider: 'alipay',
  clientPayParams: { provider: 'alipay', orderString: 's' },
};
const WECHAT = {
  ...ALIPAY,
  clientPayParams: { provider: 'wechat', appId: 'a', partnerId: 'b', prepayId: 'c' },
};
const [alipay, wechat] = [
  ALIPAY as CreateNativePaymentOrderResponse,
  WECHAT as CreateNativePaymentOrderResponse,
];

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'info').mockImplementation(() => {});
  wallet.resultStatus = '9000';
});
afterEach(() => void vi.useRealTimers());

// 'paid' is still open, so it is asked for all six times, while 'created' isn't among the open
// statuses and ends at once. When every request is lost, the order stays pending.
test.each([
  [['pending_payment', 'granted'], 'granted', 2, alipay],
  [['paid'], 'paid', 6, alipay],
  [['created'], 'created', 1, alipay],
  [['lost'], 'pending_payment', 6, alipay],
  [['granted'], 'granted', 1, wechat],
])('the answers %j end as %s after %i requests', async (answers, last, requests, order) => {
  const times: number[] = [];
  const start = Date.now();
  vi.mocked(apiGet).mockImplementation(async () => {
    // `push` returns the new length, so the second request reads index 1. Past the end of the list
    // the last answer repeats.
    const orderStatus = answers[times.push(Date.now() - start) - 1] ?? answers.at(-1);
    if (orderStatus === 'lost') throw new Error('No answer');
    // A granted order asks for a wallet refresh, which fails here. The result must be 'granted'
    // all the same.
    const clientAction = orderStatus === 'granted' ? 'refresh_wallet' : 'none';
    return {
      ...ALIPAY,
      orderStatus,
      purchaseStatus: null,
      walletSnapshot: null,
      grantedCoins: 0,
      clientAction,
    };
  });
  const result = startNativePaymentOrder(order);
  // Six requests have five waits of a second between them, so ten seconds leave room for a
  // seventh, which would fail the test.
  await vi.advanceTimersByTimeAsync(10_000);
  expect((await result).orderStatus).toBe(last);
  expect(times).toEqual(Array.from({ length: requests }, (_, index) => index * 1000));
});

test('a failure in the wallet fails a recharge, and leaves a report to the server', async () => {
  wallet.resultStatus = '4000';
  await expect(startNativePaymentOrder(alipay)).rejects.toThrow('Alipay payment failed with status 4000');
  expect(await invokeNativePayment(alipay)).toEqual({ status: 'client_unknown' });
  wallet.resultStatus = '6001';
  await expect(invokeNativePayment(alipay)).rejects.toMatchObject({ code: 'E_USER_CANCELLED' });
});
