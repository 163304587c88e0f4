/*
 * Sets up a recharge from end to end for tests: the app's own purchase, report and recovery code
 * runs against a sandbox server and a sandbox store. `openTill` clears the device and the caches,
 * points the API client at the sandbox and signs Lin in. A test then drives it with `recharge` and
 * `launch`, and compares `account` with `settledAt`. The amounts are counted in packages, so one
 * payment should show up as 1 in each place that holds it.
 */
import type { PaymentProvider } from '@orlavo/shared-types/payment';
import { onTestFinished, vi } from 'vitest';
import { queryClient } from '@/core/query-client';
import { systemClock } from '@/core/time/clock';
import { appI18n } from '@/i18n';
import { ACCOUNT, doors, IN_ANY_CURRENCY, openDoors } from '@/platform/store-purchase/testing/doors';
import { configureApiClient, setRuntimeApiBaseUrlOverride } from '@/services/api';
import { captureAuthGeneration } from '@/services/auth';
import { clearBillingState, useBillingStore } from '@/store/billing.store';
import { signInAs, wipeDevice } from '@/store/testing/device';
import { hideToast, useToastStore } from '@/store/toast.store';
import { unfinishedOf } from '../../../../sandbox/payments/app-store';
import { CHEN, LIN } from '../../../../sandbox/people/seed';
import { startSandbox } from '../../../../sandbox/server';
import { refreshBillingSnapshot } from '../balance/billing.service';
import { deliverOpenRecharges } from '../purchase/deliver-open-recharges';
import { purchaseCoins } from '../purchase/purchase-coins';
import { reportRecharge } from '../recharge/report-recharge';
import { judgeRecharge } from '../recharge/use-recharge-packages-controller';
import { deliverFromApple, expectPurchase } from '../store/apple-recovery';

const PACKAGE = { id: 'orlavo.coins.60', coins: 60, price: '', products: [] };

export type Till = Awaited<ReturnType<typeof openTill>>;

/** A sandbox of its own, an empty device, and Lin, who has no coins and wants one package. */
export async function openTill(channel: PaymentProvider) {
  const sandbox = await startSandbox();
  // Registered at once, so the server is closed even if the setup below fails.
  onTestFinished(sandbox.close);
  wipeDevice();
  queryClient.clear();
  setRuntimeApiBaseUrlOverride(`${sandbox.url}/api`);
  openDoors(sandbox.store);
  sandbox.setCoins(LIN.phoneNumber, 0);
  // Waits between requests end at once, so polling costs the tests no time.
  vi.spyOn(systemClock, 'wait').mockResolvedValue();
  // A text becomes the last part of its key: 'a.b.restoreLater' gives 'restoreLater'. Tests can
  // then compare messages without depending on a language.
  vi.spyOn(appI18n, 't').mockImplementation(((key: string) => key.split('.').at(-1)) as never);

  function signIn({ id, phoneNumber }: { id: string; phoneNumber: string }) {
    const { accessToken } = sandbox.signIn(phoneNumber);
    configureApiClient({ getAuthToken: () => accessToken });
    // Going through null makes it a change of user even when the same person signs in again, which
    // is how a reload is played. Balance and toast are cleared, so what shows up later is new.
    signInAs(null);
    signInAs(id);
    clearBillingState();
    hideToast();
  }
  signIn(LIN);

  return {
    sandbox,
    doors,
    signIn,
    /** The last word of the toast's key. */
    said: () => useToastStore.getState().toast?.message ?? null,
    async recharge() {
      // Only the wallets are named as providers. For a store's channel it stays undefined, and the
      // purchase goes through the store.
      const provider = channel === 'alipay' || channel === 'wechat' ? channel : undefined;
      // Captured before the purchase starts, so that a sign-in during it can be noticed when the
      // result is judged.
      const { isCurrent } = captureAuthGeneration();
      const storeProductId = PACKAGE.id;
      const result = await judgeRecharge(
        { packageOption: PACKAGE, provider: provider ?? null, storeProductId, isCurrent },
        purchaseCoins({ storeProductId, provider, expectedPrice: { displayPrice: '', ...IN_ANY_CURRENCY } }),
      );
      await reportRecharge(result, { onPaymentSuccess() {}, onPaymentFailure() {} });
    },
    /** What the coordinators do when the app is opened. */
    async launch() {
      // The steps run one after another, as each is awaited, so a test that has awaited `launch`
      // can read the accounts straight away.
      await refreshBillingSnapshot();
      await deliverOpenRecharges();
      // What ran before has looked for nothing yet.
      expectPurchase();
      await deliverFromApple();
    },
    /** All in packages. */
    account: () => ({
      paid: sandbox.paymentsMade().length,
      delivered: sandbox.coinsOf(LIN.phoneNumber) / PACKAGE.coins,
      shown: (useBillingStore.getState().bootstrapData?.walletSnapshot.availableCoins ?? 0) / PACKAGE.coins,
      toAnother: sandbox.coinsOf(CHEN.phoneNumber) / PACKAGE.coins,
      unfinishedAtStore: unfinishedOf(sandbox.store, ACCOUNT).length,
    }),
  };
}

/**
 * The books after `paid` packages with nothing lost: as many delivered and shown as paid, none
 * with Chen and none open at the store.
 */
export const settledAt = (paid: number) => ({
  paid,
  delivered: paid,
  shown: paid,
  toAnother: 0,
  unfinishedAtStore: 0,
});
