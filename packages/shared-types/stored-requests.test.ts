import {
  createReportPurchaseRequestSchema,
  createTarotPackOrderRequestSchema,
  createUserProfileRequestSchema,
  createWithdrawRequestSchema,
  playLuckyEggRequestSchema,
  sendBackpackGiftRequestSchema,
  sendGiftRequestSchema,
  summonLiveGiftRequestSchema,
} from '.';
import { checkRecords } from './testing/check-records';

// These wait on devices until their outcome is known, through an update of the app too. A version that can't read one
// forgets its key, and charges again. So add nothing here: give a new field a default, or make it optional.
const key = { idempotencyKey: 'k1' };
const session = { ...key, sessionId: 's1' };
const place = { address: 'Penang' };

checkRecords([
  [
    'a pack of readings',
    createTarotPackOrderRequestSchema,
    { ...key, packCode: 'ten', packVersion: 1 },
    'accepted',
  ],
  [
    'a report',
    createReportPurchaseRequestSchema,
    {
      ...key,
      reportId: 'r1',
      profileIds: ['p1'],
      paymentMethod: 'orlavo-coins',
      clientContext: {
        appVersion: '1.0.0',
        distributionChannel: 'google-play',
        market: 'ROW',
        platform: 'android',
      },
    },
    'accepted',
  ],
  ['a gift in a party room', sendGiftRequestSchema, { ...key, giftId: 'g1', quantity: 1 }, 'accepted'],
  [
    'a gift from the backpack',
    sendBackpackGiftRequestSchema,
    { ...session, giftId: 'g1', quantity: 1 },
    'accepted',
  ],
  ['a summoning', summonLiveGiftRequestSchema, { ...session, drawCount: 1 }, 'accepted'],
  ['a lucky egg', playLuckyEggRequestSchema, { ...session, drawCount: 1 }, 'accepted'],
  ['a payout', createWithdrawRequestSchema, { amount: '10.00', bankAccountId: 'b1' }, 'accepted'],
  [
    'a birth profile',
    createUserProfileRequestSchema,
    {
      name: 'Ann',
      gender: 'female',
      birthTime: '1990-05-12T08:00Z',
      birthPlace: place,
      currentResidence: place,
    },
    'accepted',
  ],
]);
