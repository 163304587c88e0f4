/*
 * Tables of records are run through the tarot schemas, and each row names the expected outcome.
 * checkRecords turns the rows into tests and compares the issues as a complete list of paths and
 * messages, so an extra issue or another order fails too. Most rows spread a valid base record and
 * change a field or two, which ties the result to that change.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  listTarotPackOrdersQuerySchema,
  tarotBillingErrorResponseSchema,
  tarotCreditPackSchema,
  tarotPackOrderListItemSchema,
  tarotQuotaResponseSchema,
} from '.';

/**
 * Used for both serverNow and nextResetAt, and accepted: the quota schema does not ask that the
 * reset lies later.
 */
const now = '2026-01-01T00:00:00Z';

// The base record is overdrawn on purpose: 3 - 1 - 3 is -1, which must be reported as 0. In the
// row with wrong sums, daily.available becomes 1, so the total is 1 against a stated 0. canStart
// is true there and agrees with that total of 1, which is why only two issues are expected.
describe('credits', () => {
  const used = {
    serverNow: now,
    businessDate: '2026-01-01',
    nextResetAt: now,
    resolvedTier: 'standard',
    daily: { limit: 3, reserved: 1, committed: 3, available: 0 },
    expiring: { available: 0 },
    permanent: { available: 0 },
    totalAvailable: 0,
    canStart: false,
    enforcementMode: 'on',
  };
  // Without the cast TypeScript would infer string[], which does not fit the path and message pair
  // that checkRecords takes.
  const start = { issues: [['canStart', 'canStart does not match quota enforcement'] as [string, string]] };
  checkRecords([
    ['used up', tarotQuotaResponseSchema, used, 'accepted'],
    ['used up but open', tarotQuotaResponseSchema, { ...used, canStart: true }, start],
    ['not enforced', tarotQuotaResponseSchema, { ...used, enforcementMode: 'off' }, start],
    [
      'the server decides',
      tarotQuotaResponseSchema,
      { ...used, enforcementMode: 'allowlist', canStart: true },
      'accepted',
    ],
    [
      'sums that are wrong',
      tarotQuotaResponseSchema,
      { ...used, daily: { ...used.daily, available: 1 }, canStart: true },
      {
        issues: [
          ['daily.available', 'Daily availability does not match its counters'],
          ['totalAvailable', 'Total availability does not match its buckets'],
        ],
      },
    ],
  ]);
});

// Packs on sale and packs already bought have separate schemas, so each gets its own base record.
describe('packs', () => {
  const pack = {
    packCode: 'p5',
    name: 'Five readings',
    creditQuantity: 5,
    validityType: 'permanent',
    expiresInDays: null,
    displayOrder: 0,
    packVersion: 1,
    paymentMethod: 'orlavo_coin',
    coinAmount: 50,
  };
  // The counters add up to 0 + 1 + 3 = 4 of 5 granted, which passes. With consumedQuantity at 5
  // they reach 6 and are refused. The reserved credit is also what makes the 'exhausted' status
  // fail, although nothing is available.
  const order = {
    purchaseId: 'o1',
    displayOrderNo: `OV${'1'.repeat(16)}`,
    packCode: 'p5',
    packName: 'Five readings',
    paymentMethod: 'orlavo_coin',
    usageStatus: 'active',
    coinAmount: 50,
    grantedQuantity: 5,
    availableQuantity: 0,
    reservedQuantity: 1,
    consumedQuantity: 3,
    expiresAt: null,
    createdAt: now,
    completedAt: now,
  };
  checkRecords([
    ['on sale', tarotCreditPackSchema, pack, 'accepted'],
    [
      'for money, with an end that is none',
      tarotCreditPackSchema,
      { ...pack, paymentMethod: 'google_play', validityType: 'expiring' },
      {
        issues: [
          ['paymentMethod', 'Only ORLAVO Coin packs are available in this API version'],
          ['expiresInDays', 'Pack validity and expiry must match'],
        ],
      },
    ],
    ['bought', tarotPackOrderListItemSchema, order, 'accepted'],
    [
      'used too often',
      tarotPackOrderListItemSchema,
      { ...order, consumedQuantity: 5 },
      { issues: [['grantedQuantity', 'Usage counters exceed the granted quantity']] },
    ],
    [
      'exhausted with a reading under way',
      tarotPackOrderListItemSchema,
      { ...order, usageStatus: 'exhausted' },
      { issues: [['usageStatus', 'An exhausted pack cannot have available or reserved credits']] },
    ],
    ['a short order number', tarotPackOrderListItemSchema, { ...order, displayOrderNo: 'OV1' }, 'refused'],
    [
      'orders by default',
      listTarotPackOrdersQuerySchema,
      {},
      { gives: { usageStatus: 'active', limit: 20 } },
    ],
  ]);
});

// Balance fields and business status have to fit the error code.
describe('refusals', () => {
  const poor = {
    code: 'TAROT_INSUFFICIENT_ORLAVO_COINS',
    businessStatus: 'insufficient_balance',
    message: 'Top up',
    availableCoins: 10,
    shortageCoins: 40,
  };
  // Shared by two rows: the issue is reported at availableCoins even when shortageCoins is the
  // field left out.
  const balance: [string, string] = [
    'availableCoins',
    'Balance details must only accompany insufficient balance errors',
  ];
  checkRecords([
    ['too few coins', tarotBillingErrorResponseSchema, poor, 'accepted'],
    [
      'how few is not said',
      tarotBillingErrorResponseSchema,
      { ...poor, shortageCoins: undefined },
      { issues: [balance] },
    ],
    [
      'a changed pack with the fields of another refusal',
      tarotBillingErrorResponseSchema,
      { ...poor, code: 'TAROT_PACK_CHANGED' },
      {
        issues: [['businessStatus', 'Business status does not match Tarot billing error code'], balance],
      },
    ],
  ]);
});
