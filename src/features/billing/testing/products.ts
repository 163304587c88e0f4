/*
 * Builds a complete product summary for tests, by default an active Google consumable of 100
 * coins, in which the given fields replace the defaults, being spread last.
 */
import type { PaymentProductSummary } from '@orlavo/shared-types/payment';

export const productOf = (
  storeProductId: string,
  fields: Partial<PaymentProductSummary> = {},
): PaymentProductSummary => ({
  productKey: storeProductId,
  provider: 'google',
  platform: 'android',
  storeProductId,
  productType: 'consumable',
  benefitType: 'coins',
  coins: 100,
  entitlementCode: null,
  durationUnit: null,
  durationCount: null,
  status: 'active',
  priceSnapshot: null,
  metadata: null,
  ...fields,
});
