/*
 * Checks the pure steps of a recharge without rendering anything. The first table runs a small
 * catalog through the real availability rules and the package builder, so that build settings
 * alone decide what is sold. The second feeds built packages to the suggestion, and the third pins
 * how thrown values are sorted into failure reasons.
 */
import { expect, test, vi } from 'vitest';
import { getRechargeProductAvailability } from '../catalog/availability';
import { getRechargeFailureReason, PurchaseFlowError } from '../purchase/purchase-errors';
import { productOf } from '../testing/products';
import { buildRechargePackageOptions, suggestRechargePackage } from './recharge-options';

/**
 * Hoisted because the mock factory below runs while the imports load. Each case then changes this
 * same object in place.
 */
const buildSettings = vi.hoisted(() => ({}));
vi.mock('@/core/build-settings', () => ({ buildSettings }));

/**
 * The last four entries must drop out in each case, for zero coins, status, product type and
 * benefit. The two entries for "a" share an id, so the settings decide whose coins and price are
 * shown.
 */
const CATALOG = [
  productOf('a', { priceSnapshot: { displayPrice: ' ', localizedPrice: 'RM 5' } }),
  productOf('a', { provider: 'cn-provider', coins: 120, priceSnapshot: { priceLabel: '¥6' } }),
  productOf('b'),
  productOf('none', { coins: 0 }),
  productOf('withdrawn', { status: 'inactive' }),
  productOf('monthly', { productType: 'subscription' }),
  productOf('report', { benefitType: 'report' }),
];

test.each([
  ['production-gp', null, ['a 100 RM 5', 'b 100 $1']],
  ['production', 'google-play', ['a 120 ¥6']],
  ['production-hw', null, ['a 120 ¥6']],
  ['development', 'china-android', ['a 120 ¥6']],
  [null, null, []],
])('the profile %s with the setting %s sells %j', (buildProfile, distributionChannel, sold) => {
  Object.assign(buildSettings, { buildProfile, distributionChannel });
  const options = buildRechargePackageOptions(CATALOG, '?', getRechargeProductAvailability(), { b: '$1' });
  expect(options.map(({ id, coins, price }) => `${id} ${coins} ${price}`)).toEqual(sold);
});

// The sizes are passed as 600, 60, 300 to tell the rules apart: null takes the first listed, 68
// skips 60 and lands on 300, and 9999 falls back to the largest.
test.each([
  [null, 600],
  [60, 60],
  [68, 300],
  [301, 600],
  [9999, 600],
])('chooses for %s missing coins the package of %i', (missingCoins, coins) => {
  const packages = buildRechargePackageOptions(
    [600, 60, 300].map((size) => productOf(`${size}`, { coins: size })),
    '?',
    { allowStoreProducts: true, allowChinaNativeProducts: false, domesticProductsOnly: false },
  );
  expect(suggestRechargePackage(packages, missingCoins)?.coins).toBe(coins);
});

const coded = (code: string) => Object.assign(new Error('No'), { code });

// A code on a plain object doesn't count, while one wrapped in a PurchaseFlowError does if it
// means a cancellation. Other wrapped codes leave the outer reason standing.
test.each([
  [coded(' e_user_cancelled '), 'user_cancelled'],
  [coded('User-Cancelled'), 'unknown'],
  [new Error('{"responseCode":1}'), 'user_cancelled'],
  [{ code: 'user-cancelled' }, 'unknown'],
  [new PurchaseFlowError('store_purchase_failed', coded('user-cancelled')), 'user_cancelled'],
  [new PurchaseFlowError('store_purchase_failed', coded('network-error')), 'store_purchase_failed'],
])('%o is the failure %s', (error, reason) => {
  expect(getRechargeFailureReason(error)).toBe(reason);
});
