import { expect, test, vi } from 'vitest';
import { intents } from '../../../../sandbox/payments/apple-intents';
import { deliverFromApple } from '../store/apple-recovery';
import { testMoneyTable } from '../testing/money-table';
import { openTill, settledAt } from '../testing/till';

vi.mock('@/platform/app-info', async (original) => {
  const door = await original<typeof import('@/platform/app-info')>();
  return { ...door, appInfo: { ...door.appInfo, platform: 'ios' } };
});
vi.mock('@/platform/store-purchase', () => import('@/platform/store-purchase/testing/doors'));
vi.mock('@/platform/wallet-apps', () => import('@/platform/store-purchase/testing/doors'));
vi.mock('@/services/api', async (original) => (await import('../testing/api')).breakable(await original()));
vi.mock('@/core/analytics', () => ({ trackAnalyticsEvent: async () => {} }));
vi.mock('../log', () => ({ logPayment() {}, logFailure: () => () => {}, shorten: String }));
// A purchase that a reload has cut off lingers in the memory of a test.
vi.mock('../store/store-purchases', async (original) => ({
  ...(await original()),
  isNativePurchaseFlowActive: () => false,
}));

testMoneyTable('apple');

test('tells the server of a cancelled sheet', async () => {
  const till = await openTill('apple');
  till.doors.choice = 'cancel';
  await till.recharge();
  expect(till.sandbox.store.get(intents)).toMatchObject([{ answer: { clientOutcome: 'cancelled' } }]);
});

test('coins whose confirmation was lost come once the payment has left the screen, without another press', async () => {
  const till = await openTill('apple');
  // The app has looked for them a moment ago.
  await deliverFromApple();
  till.sandbox.next('POST /payments/apple-iap/intents/*/confirm', { status: 503 });
  await till.recharge();
  expect([till.said(), till.account().delivered]).toEqual(['purchaseVerificationFailedApple', 0]);
  await deliverFromApple();
  expect([till.said(), till.account()]).toEqual(['rechargeCompleted', settledAt(1)]);
});
