/*
 * Runs the payment schemas, and the web recharge request beside them, over one table of records. A
 * row holds a label, a schema, an input and the expected outcome: accepted, refused, an exact
 * output or exact issues.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import { createWebRechargeOrderRequestSchema } from '../web-recharge';
import {
  appleIapCredentialSchema,
  nativeClientPayParamsSchema,
  paymentProductSummarySchema,
  recoverAppleIapRequestSchema,
  updateAppleIapIntentOutcomeRequestSchema,
} from '.';

describe('payments', () => {
  // Serves two rows. With `isNew` added, the output must equal this object again, which shows that
  // undeclared keys are dropped and not refused. With `durationUnit` set to `week` it fails, since
  // the unit is a day, month or year.
  const product = {
    productKey: 'coins_100',
    provider: 'google',
    platform: 'android',
    storeProductId: 'tech.orlavo.coins.100',
    productType: 'consumable',
    benefitType: 'coins',
    coins: 100,
    entitlementCode: null,
    durationUnit: null,
    durationCount: null,
    status: 'active',
    priceSnapshot: { displayPrice: 'RM 9.90' },
    metadata: null,
  };
  // Has a receipt and no transaction id, so its row shows that the receipt is evidence enough. An
  // `originalTransactionId` alone is not, and the issue is then reported on `transactionId`.
  const credential = { storeProductId: 'coins', receiptPayload: 'receipt' };
  // Leaves out `locale`, which the last two rows add: `en-sg` passes and the plain `en` does not.
  const order = { storeProductId: 'coins', clientRequestId: '4f3c1f0e-9a4e-4c77-8a51-0d5d3f6f2b11' };
  checkRecords([
    ['a product', paymentProductSummarySchema, { ...product, isNew: true }, { gives: product }],
    ['a product by the week', paymentProductSummarySchema, { ...product, durationUnit: 'week' }, 'refused'],
    [
      'another request of WeChat Pay',
      nativeClientPayParamsSchema,
      {
        provider: 'wechat',
        appId: 'a',
        partnerId: 'b',
        prepayId: 'c',
        nonceStr: 'd',
        timeStamp: '1',
        packageValue: 'prepay_id=c',
        sign: 'e',
      },
      'refused',
    ],
    ['a receipt', appleIapCredentialSchema, credential, 'accepted'],
    [
      'no evidence',
      appleIapCredentialSchema,
      { storeProductId: 'coins', originalTransactionId: '1' },
      { issues: [['transactionId', 'Apple transaction evidence is required']] },
    ],
    ['nothing to recover', recoverAppleIapRequestSchema, { credentials: [] }, 'refused'],
    ['no outcome', updateAppleIapIntentOutcomeRequestSchema, { clientOutcome: 'none' }, 'refused'],
    ['an order on the web', createWebRechargeOrderRequestSchema, { ...order, locale: 'en-sg' }, 'accepted'],
    ['in a language of the app', createWebRechargeOrderRequestSchema, { ...order, locale: 'en' }, 'refused'],
  ]);
});
