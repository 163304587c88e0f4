/*
 * Runs the real controller hook with the purchase, catalog and device capabilities replaced. One
 * test covers two guards at once: the lock against a second submission and the discarding of a
 * result once the account has changed.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { createElement } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { queryClient } from '@/core/query-client';
import { renderHook } from '@/core/testing/render-hook';
import { signInAs } from '@/store/testing/device';
import { productOf } from '../testing/products';
import { useRechargePackagesController } from './use-recharge-packages-controller';

const purchaseCoins = vi.hoisted(() => vi.fn());
vi.mock('../purchase/purchase-coins', () => ({ purchaseCoins }));
// No wallet app is reported, so the single product goes the store's way and no provider is chosen.
vi.mock('../wallet-apps/use-payment-capabilities', () => ({ usePaymentCapabilities: () => ({}) }));
vi.mock('../catalog/availability', () => ({
  getRechargeProductAvailability: () => ({ allowStoreProducts: true, allowChinaNativeProducts: false }),
}));
vi.mock('../catalog/use-payment-products', () => ({
  usePaymentProducts: () => ({ products: [productOf('a')], nativePriceLabels: {}, nativePriceQuotes: {} }),
}));
afterEach(() => void vi.useRealTimers());

test('buys once for two taps in one turn, and drops what ends under another account', async () => {
  vi.useFakeTimers();
  signInAs('lin');
  // The account changes while the purchase is under way. It still ends as granted, so only the
  // account check can explain a blocked result.
  purchaseCoins.mockImplementation(async () => {
    signInAs('chen');
    return { purchaseStatus: 'granted' };
  });
  const hook = renderHook(useRechargePackagesController, (children) =>
    createElement(QueryClientProvider, { client: queryClient }, children),
  );
  const { submitRecharge } = await hook.render({ priceUnavailableLabel: '' });
  // Both calls start before either is awaited and come from the same render. The first runs up to
  // its await and takes the lock, so the second finds it taken although no state has been rendered
  // yet.
  await hook.act(async () =>
    expect(await Promise.all([submitRecharge(), submitRecharge()])).toEqual([
      { status: 'blocked', reason: 'account_changed' },
      { status: 'blocked', reason: 'submitting' },
    ]),
  );
  // Results alone wouldn't show whether the refused tap had started a second purchase.
  expect(purchaseCoins).toHaveBeenCalledOnce();
});
