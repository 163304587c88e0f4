/*
 * Plays whole recharges through Google, Alipay and WeChat against a sandbox server and fake store
 * doors, and checks that money and coins agree afterwards. A test opens a till, sets what the user
 * or the network does, then recharges or launches the app and compares the last message with the
 * account. `settledAt(1)` stands for one recharge that is paid and delivered, `settledAt(0)` for
 * none. The later tests move the clock to see how long an open recharge is remembered.
 */
import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { learnServerTime } from '@/core/time/server-time';
import { fillDevice } from '@/platform/key-value-store/testing/fill-device';
import { openRecharge, readOpenRecharges } from '../store/open-recharges';
import { testMoneyTable } from '../testing/money-table';
import { openTill, settledAt } from '../testing/till';
import { deliverOpenRecharges } from './deliver-open-recharges';

// The store and the wallet apps share one set of doors, so `till.doors` steers whichever channel a
// test uses.
vi.mock('@/platform/store-purchase', () => import('@/platform/store-purchase/testing/doors'));
vi.mock('@/platform/wallet-apps', () => import('@/platform/store-purchase/testing/doors'));
vi.mock('@/services/api', async (original) => (await import('../testing/api')).breakable(await original()));
vi.mock('@/core/analytics', () => ({ trackAnalyticsEvent: async () => {} }));
vi.mock('../log', () => ({ logPayment() {}, logFailure: () => () => {}, shorten: String }));
vi.mock('../catalog/availability', () => ({
  getRechargeProductAvailability: () => ({ allowChinaNativeProducts: true }),
}));

describe.each(['google', 'alipay', 'wechat'] as const)('a recharge by %s', (channel) => {
  testMoneyTable(channel);

  test('succeeds when the payment page takes the money and does not say so', async () => {
    const till = await openTill(channel);
    // The page reports no success, so the app has to find out by other means. The empty list at
    // the end shows that no recharge is left open.
    till.doors.choice = 'pay-silently';
    await till.recharge();
    expect([till.said(), till.account(), readOpenRecharges()]).toEqual([
      'rechargeCompleted',
      settledAt(1),
      [],
    ]);
  });
});

test.each(['alipay', 'wechat'] as const)('the coins follow a late notice of %s', async (channel) => {
  const till = await openTill(channel);
  // Holds back the wallet's notice to the server until the recharge is over. The launch after its
  // release must bring the coins without another press.
  till.sandbox.holdWalletNotices();
  await till.recharge();
  till.sandbox.releaseWalletNotices();
  await till.launch();
  expect([till.said(), till.account()]).toEqual(['restoreLater', settledAt(1)]);
});

test('a second recharge sends an unconfirmed purchase again, and takes no more money', async () => {
  const till = await openTill('google');
  // The answer is lost, so the app can't tell whether the coins were granted. The second press has
  // to send the same purchase again: `settledAt(1)` would not hold if it had bought a second pack.
  till.sandbox.next('POST /payments/purchases/verify', { loseAnswer: true });
  await till.recharge();
  expect(till.said()).toBe('purchaseVerificationFailedGoogle');
  await till.recharge();
  expect([till.said(), till.account()]).toEqual(['rechargeCompleted', settledAt(1)]);
});

test('a recharge that is paid in cash later is neither finished nor sold again before, however many days that takes', async () => {
  const till = await openTill('google');
  till.doors.choice = 'pay-later';
  await till.recharge();
  expect(till.said()).toBe('restoreLater');
  // From here a newly opened sheet would be paid at once, so a second sale would show in the
  // account.
  till.doors.choice = 'pay';
  // Three days, 3 × 86,400,000 ms, lie within the week after which an unpaid sheet is given up.
  vi.setSystemTime(Date.now() + 3 * 86_400_000);
  await till.launch();
  await till.recharge();
  expect([till.said(), till.account()]).toEqual(['restoreLater', { ...settledAt(0), unfinishedAtStore: 1 }]);
  till.sandbox.payAtShop();
  // `finally` puts the real clock back even if the launch fails, so later tests don't run in the
  // future.
  await till.launch().finally(vi.useRealTimers);
  expect([till.said(), till.account()]).toEqual(['rechargeCompleted', settledAt(1)]);
});

test('coins that are paid for after the sheet was closed come with the next launch', async () => {
  const till = await openTill('google');
  till.doors.choice = 'cancel';
  await till.recharge();
  // The payment arrives when no recharge is running, so the note kept since the sheet was opened
  // is what leads the launch to it.
  till.doors.payAfterwards();
  await till.launch();
  expect([till.said(), till.account()]).toEqual(['rechargeCompleted', settledAt(1)]);
});

test('a clock that was a month behind when the sheet was opened doesn’t cut the wait for its payment short', async () => {
  await openTill('google');
  onTestFinished(() => void vi.useRealTimers());
  const today = new Date(Date.now() + 30 * 86_400_000);
  // The server is 30 days ahead of the device when the recharge is opened. Had the device's time
  // been noted, the recharge would look 30 days old once the clock is right, and would be dropped
  // as older than a week.
  learnServerTime(today.toUTCString());
  openRecharge('coins');
  vi.setSystemTime(today);
  learnServerTime(today.toUTCString());
  await deliverOpenRecharges();
  expect(readOpenRecharges()).toHaveLength(1);
});

test('stops asking the store about a sheet that was left unpaid for a week', async () => {
  const till = await openTill('google');
  // A failed sheet stays open too, as the first launch shows: its payment might still arrive.
  till.doors.choice = 'fail';
  await till.recharge();
  await till.launch();
  expect(readOpenRecharges()).toHaveLength(1);
  // Seven days and one millisecond from now, so the recharge is just past the limit.
  vi.setSystemTime(Date.now() + 7 * 86_400_000 + 1);
  await till.launch().finally(vi.useRealTimers);
  expect(readOpenRecharges()).toEqual([]);
});

test("doesn't open Google's sheet on a full device, and says why", async () => {
  const till = await openTill('google');
  // With no room left, the open recharge can't be noted, and a payment could then be lost from
  // sight. So the sheet has to stay shut and no money may move.
  fillDevice();
  await till.recharge();
  expect([till.said(), till.account()]).toEqual(['notStored', settledAt(0)]);
});
