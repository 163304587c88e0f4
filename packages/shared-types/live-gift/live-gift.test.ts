/*
 * Checks quantities, catalog items, translated names and the lookup of provider orders, with one
 * table of cases for checkRecords. Several rows come in pairs that differ in a single respect,
 * which shows where a schema draws its line.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  getTencentGiftOrderByIdempotencyResponseSchema,
  liveGiftCatalogItemSchema,
  liveGiftNameTranslationsSchema,
  liveGiftQuantitySchema,
  liveGiftStoredTranslationsSchema,
} from '.';

const serverTime = '2026-01-01T00:00:00Z';
/**
 * Has no tencentGiftId, yet is a valid catalog item; the fields that are null here could not be
 * left out.
 */
const gift = {
  giftId: 'g1',
  version: 1,
  displayName: 'Lantern',
  nameKey: null,
  priceCoins: 10,
  iconUrl: 'https://media.example/lantern.webp',
  animationType: null,
  animationUrl: null,
  sortOrder: 0,
};
/**
 * The fields that the lookup's answers share once an order exists. A row adds the status and
 * whatever that status requires; without refundStatus, 'failed' is refused.
 */
const order = { serverTime, giftOrderId: 'o1', roomId: 'r1', sessionId: 's1' };

describe('gift records', () => {
  checkRecords([
    ['a quantity of 49', liveGiftQuantitySchema, 49, 'accepted'],
    ['a quantity of 4', liveGiftQuantitySchema, 4, 'refused'],
    ['a gift that the live SDK lacks', liveGiftCatalogItemSchema, gift, 'accepted'],
    ['a relative icon', liveGiftCatalogItemSchema, { ...gift, iconUrl: '/lantern.webp' }, 'refused'],
    ['a name in one language, stored', liveGiftStoredTranslationsSchema, { en: 'Lantern' }, 'accepted'],
    ['a name in one language, in full', liveGiftNameTranslationsSchema, { en: 'Lantern' }, 'refused'],
    [
      'an order that was never made',
      getTencentGiftOrderByIdempotencyResponseSchema,
      { status: 'not_found', serverTime },
      'accepted',
    ],
    [
      'a failure that is silent about the refund',
      getTencentGiftOrderByIdempotencyResponseSchema,
      { ...order, status: 'failed', failureCode: 'INSUFFICIENT_BALANCE' },
      'refused',
    ],
  ]);
});
