import { expect, test, vi } from 'vitest';
import { renderHook } from '@/core/testing/render-hook';
import { intents } from '../../../../sandbox/payments/apple-intents';
import { AppleIapRecoveryCoordinator } from '../coordinators/AppleIapRecoveryCoordinator';
import { setPaymentPresentationBlocker } from '../presentation-lock';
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

test('coins that are paid for after the sheet was closed come with the next look, however soon', async () => {
  const till = await openTill('apple');
  till.doors.choice = 'cancel';
  await till.recharge();
  await deliverFromApple();
  till.doors.payAfterwards();
  await deliverFromApple();
  expect([till.said(), till.account()]).toEqual(['rechargeCompleted', settledAt(1)]);
});

test.each([
  ['at once', 'POST /payments/apple-iap/intents/*/confirm'],
  ['once the payment has left the screen', 'POST /payments/apple-iap/**'],
])('coins whose confirmation was lost come %s, without another press', async (_, failing) => {
  const till = await openTill('apple');
  // The app has looked for them a moment ago.
  await till.launch();
  const { act, render } = renderHook(AppleIapRecoveryCoordinator);
  setPaymentPresentationBlocker('sheet', true);
  await render({});
  till.doors.around = async (step, act) => {
    const purchase = await act();
    if (step === 'pay') till.sandbox.hold(failing, { status: 503, delayMs: 200 });
    return purchase;
  };
  await act(till.recharge);
  if (failing.endsWith('**')) {
    expect([till.said(), till.account().delivered]).toEqual(['purchaseVerificationFailedApple', 0]);
    await expect.poll(() => till.sandbox.requests).toContain('POST /payments/apple-iap/recovery');
    till.sandbox.release();
    await act(() => setPaymentPresentationBlocker('sheet', false));
  }
  await act(() =>
    expect.poll(() => [till.said(), till.account()]).toEqual(['rechargeCompleted', settledAt(1)]),
  );
});
