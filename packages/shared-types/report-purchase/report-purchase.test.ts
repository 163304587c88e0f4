/*
 * Checks that the purchase schemas refuse inputs that break one rule, each with exactly one
 * message. The fixtures are valid on their own, except FREE and WECHAT_BY_ALIPAY, and each case
 * spreads one and changes what its rule is about.
 */
import { expect, test } from 'vitest';
import type { z } from 'zod';
import {
  confirmReportPurchaseRequestSchema as confirm,
  createReportPurchaseRequestSchema as create,
  reportPurchaseStatusResponseSchema as snapshot,
} from '.';

const NOW = '2026-03-01T00:00:00Z';
const PAID = {
  purchaseId: 'p',
  orderNo: 'o',
  reportId: 'r',
  reportType: 'love_2026',
  paymentMethod: 'orlavo-coins',
  status: 'paid',
  reportDocumentId: null,
  reportDocumentCode: null,
  createdAt: NOW,
  paidAt: NOW,
  completedAt: null,
  refundRequestedAt: null,
  refundedAt: null,
  updatedAt: NOW,
  idempotentReplay: false,
  nextAction: { type: 'none' },
};
/**
 * Breaks one rule by itself: a free purchase needs settlement evidence, and PAID has none.
 */
const FREE = { ...PAID, paymentMethod: 'new-user-benefit' };
const clientContext = {
  appVersion: '1.0.0',
  distributionChannel: 'google-play',
  market: 'ROW',
  platform: 'android',
};
const ORDER = {
  idempotencyKey: 'k',
  reportId: 'r',
  profileIds: ['a'],
  paymentMethod: 'google',
  clientContext,
};
const PRODUCT = { storeProductId: 's', productType: 'consumable', appAccountToken: 't' };
const WECHAT_BY_ALIPAY = {
  type: 'native_payment',
  provider: 'wechat',
  clientPayParams: { provider: 'alipay', orderString: 'o' },
  expiresAt: NOW,
};

// Each case is titled by its expected message. 'a' and 'a ' count as the same profile because ids
// are trimmed before they are compared. The Apple case has an originalTransactionId, which does
// not count as evidence alone.
test.each<[string, z.ZodType, object]>([
  ['Free report settlement evidence is required', snapshot, FREE],
  [
    'Free report settlement must have zero charge',
    snapshot,
    { ...FREE, settlement: { originalPriceCoins: 68, chargedCoins: 0, chargedAmountMinor: 1 } },
  ],
  [
    'Payment method and next action provider must match',
    snapshot,
    { ...PAID, paymentMethod: 'google', nextAction: { type: 'iap_purchase', provider: 'apple', ...PRODUCT } },
  ],
  [
    'Native payment provider and parameters must match',
    snapshot,
    { ...PAID, paymentMethod: 'wechat', nextAction: WECHAT_BY_ALIPAY },
  ],
  ['Profiles must be unique', create, { ...ORDER, profileIds: ['a', 'a '] }],
  ['Unrecognized key: "price"', create, { ...ORDER, clientContext: { ...clientContext, price: 1 } }],
  [
    'Android distribution requires Android',
    create,
    { ...ORDER, clientContext: { ...clientContext, platform: 'ios' } },
  ],
  [
    'Apple confirmation evidence is required',
    confirm,
    { provider: 'apple', platform: 'ios', ...PRODUCT, originalTransactionId: '1' },
  ],
])('%s', (message, schema, value) => {
  // Comparing the full list also fails a case with a second issue. If the value is accepted, the
  // left side is undefined and the case fails too.
  expect(schema.safeParse(value).error?.issues.map((issue) => issue.message)).toEqual([message]);
});
