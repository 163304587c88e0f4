/*
 * Runs sample records through the summon schemas and compares the outcome with what each row
 * expects. The base `order` and `config` are valid, and most rows change a copy of one of them
 * just enough to break a single rule. A change that shifts totals must therefore correct those
 * too, or further issues would turn up beside the expected one.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  listSummonOrdersQuerySchema,
  liveSummonConfigInputSchema,
  liveSummonPanelResponseSchema,
  summonLiveGiftResponseSchema,
} from '.';

const createdAt = '2026-01-01T00:00:00Z';
const gift = {
  giftId: 'lotus',
  version: 1,
  displayName: 'Lotus',
  priceCoins: 100,
  iconUrl: 'https://media.example/lotus.webp',
  animationType: null,
  animationUrl: null,
};

/**
 * Derives the face value from price and quantity, so a delivery keeps its own rule whatever
 * numbers it is given.
 */
const deliver = (quantity: number, priceCoins = 100) => ({
  giftOrderId: 'g1',
  gift: { ...gift, priceCoins },
  quantity,
  faceValueCoins: priceCoins * quantity,
  senderDebitCoins: 0,
});
const draw = (index: number, delivery = deliver(1)) => ({ index, prizeId: 'p1', source: 'random', delivery });
const ten = Array.from({ length: 10 }, (_, index) => draw(index));

/**
 * The sums agree: ten prizes at 100 make 1000, ten arrows at 10 make 100, and the host gets 1100.
 * `chargedCoins` is 900 because no rule ties it to the face values.
 */
const order = {
  orderId: 'o1',
  status: 'succeeded',
  settlementBasis: 'catalog_face_value',
  configId: 'c1',
  configVersion: 1,
  liveSessionId: 's1',
  drawCount: 10,
  chargedCoins: 900,
  results: ten,
  arrowDelivery: deliver(10, 10),
  prizeFaceValueCoins: 1000,
  arrowFaceValueCoins: 100,
  hostSettlementFaceValueCoins: 1100,
  remainingBalance: { balanceDaily: 0, balancePermanent: 5, balanceTotal: 5 },
  pity: [],
  createdAt,
};

const tiers = [1, 10, 50].map((count) => ({ count, priceCoins: count * 10 }));
/**
 * As the only prize it has to carry the full weight of 10,000.
 */
const prize = { prizeId: 'p1', giftId: 'lotus', weightBps: 10_000, sortOrder: 0, pity: null };
const config = { configId: 'c1', title: 'Stars', arrowGiftId: null, prizes: [prize], tiers };

describe('summon records', () => {
  // Each row holds a label, a schema, an input and the expected outcome. The order that lacks a
  // result lowers its totals to 900 and 1000, so only the length is wrong. The order without an
  // arrow delivery keeps 1100, which still equals 1000 plus the stated 100, so only the arrow
  // value fails. Of the two prizes whose ids differ by a space, one weighs 0, which keeps the
  // total at 10,000.
  checkRecords([
    ['an order that adds up', summonLiveGiftResponseSchema, order, 'accepted'],
    [
      'an order that lacks a result',
      summonLiveGiftResponseSchema,
      { ...order, results: ten.slice(1), prizeFaceValueCoins: 900, hostSettlementFaceValueCoins: 1000 },
      { issues: [['results', 'results length must equal drawCount']] },
    ],
    [
      'an order with results out of order',
      summonLiveGiftResponseSchema,
      { ...order, results: [draw(0), draw(2), draw(1), ...ten.slice(3)] },
      { issues: [['results', 'result indexes must be 0 through drawCount - 1 in order']] },
    ],
    [
      'an arrow gift that is worth something else',
      summonLiveGiftResponseSchema,
      { ...order, arrowDelivery: null },
      {
        issues: [['arrowFaceValueCoins', 'arrowFaceValueCoins must equal the arrow delivery face value']],
      },
    ],
    [
      'prizes whose ids differ by a space',
      liveSummonConfigInputSchema,
      {
        ...config,
        prizes: [
          { ...prize, weightBps: 0 },
          { ...prize, prizeId: ' p1 ', giftId: 'moon' },
        ],
      },
      { issues: [['prizes', 'prizeId values must be unique']] },
    ],
    [
      'a price for ten that stands twice',
      liveSummonConfigInputSchema,
      { ...config, tiers: [tiers[0], tiers[1], tiers[1]] },
      { issues: [['tiers', 'tiers must include draw counts 1, 10, and 50 exactly once']] },
    ],
    ['a game that is off', liveSummonPanelResponseSchema, { enabled: false }, 'accepted'],
    [
      'a game that is off, with a title',
      liveSummonPanelResponseSchema,
      { enabled: false, title: 'S' },
      'refused',
    ],
    ['a page of history', listSummonOrdersQuerySchema, { limit: '50' }, { gives: { limit: 50 } }],
    [
      'half a place in the history',
      listSummonOrdersQuerySchema,
      { beforeCreatedAt: createdAt },
      { issues: [['beforeOrderId', 'Both cursor fields are required']] },
    ],
  ]);
});
