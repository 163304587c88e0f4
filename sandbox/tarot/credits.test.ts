/*
 * Tests how readings are reserved, paid for from the day or a pack, and given back. Each test
 * makes its own store with a clock begun at a fixed time, then moves time on with `advance` to
 * reach deadlines and expiry. The seeded people matter: Lin's earlier pack is used up, and Chen
 * has bought none.
 */
import { randomUUID } from 'node:crypto';
import { tarotQuotaResponseSchema } from '@orlavo/shared-types/tarot';
import { expect, test } from 'vitest';
import { Clock, DAY_MS, HOUR_MS } from '../clock';
import { CHEN, LIN } from '../people/seed';
import { Store } from '../store';
import { commitReading, quotaOf, releaseUsage, reserveUsage } from './credits';
import { buyPack, packOrdersOf } from './orders';
import { SMALL_PACK, shop } from './shop';

const newStore = () => new Store(new Clock('2026-03-01T00:00:00Z', () => {}));
/**
 * Fresh random ids make each call a new operation; passing the same object again is what makes a
 * replay.
 */
const question = () => ({ operationId: randomUUID(), conversationId: randomUUID(), spreadId: 3, topicId: 5 });
/**
 * Reserves one after another and tells where each was taken from.
 */
const sources = (store: Store, personId: string, count: number) =>
  Array.from({ length: count }, () => reserveUsage(store, personId, question()).allocationSource);

test('keeps a reservation for its own question, until it is released, used or overdue', async () => {
  const store = newStore();
  // Three reservations use up the whole daily allowance, so the new question further down has
  // nothing left to take.
  const [released, used, overdue] = [question(), question(), question()];
  for (const one of [released, used, overdue]) reserveUsage(store, LIN.id, one);
  expect(reserveUsage(store, LIN.id, used).idempotentReplay).toBe(true);
  expect(() => reserveUsage(store, LIN.id, { ...used, spreadId: 1 })).toThrow('CONTEXT_CONFLICT');
  expect(() => reserveUsage(store, LIN.id, question())).toThrow('QUOTA_EXHAUSTED');

  const release = ({ operationId }: typeof used) => releaseUsage(store, LIN.id, operationId);
  // Releasing twice succeeds both times; only the flag tells the repeat from the first.
  expect([release(released).idempotentReplay, release(released).idempotentReplay]).toEqual([false, true]);
  commitReading(store, LIN.id, used.operationId);
  // An hour is well past the 15 minutes of a reservation. The committed reading is unaffected,
  // while the untouched one expires and no longer counts, which leaves 2 of 3.
  await store.clock.advance(HOUR_MS);
  expect(() => release(used)).toThrow('ALREADY_COMMITTED');
  expect(() => reserveUsage(store, LIN.id, overdue)).toThrow('RESERVATION_EXPIRED');
  expect(release(overdue)).toMatchObject({ status: 'expired', quota: { totalAvailable: 2 } });
});

test('takes from an expiring pack before a lasting one, and loses its rest', async () => {
  const store = newStore();
  // The lasting pack is bought first, so taking the fourth reading from the weekly one shows that
  // expiry goes before age.
  store.get(shop).packs.push({ ...SMALL_PACK, packCode: 'week', validityType: 'expiring', expiresInDays: 7 });
  for (const packCode of ['tarot-3', 'week'])
    buyPack(store, LIN, { idempotencyKey: packCode, packCode, packVersion: 1 });
  expect(sources(store, LIN.id, 4)).toEqual(['daily', 'daily', 'daily', 'grant']);
  expect(quotaOf(store, LIN.id)).toMatchObject({ expiring: { available: 2 }, permanent: { available: 3 } });
  await store.clock.advance(8 * DAY_MS);
  // Three new readings of the day and three from the lasting pack; the two left in the weekly pack
  // are gone.
  expect(quotaOf(store, LIN.id).totalAvailable).toBe(6);
  expect(packOrdersOf(store, LIN.id)[0]).toMatchObject({ packCode: 'week', usageStatus: 'exhausted' });
});

test.each([
  ['off', 'none'],
  ['shadow', 'daily'],
  ['allowlist', 'daily'],
] as const)('lets a fourth reading begin in mode %s', (enforcementMode, source) => {
  const store = newStore();
  // Only Lin is on the list, so in allowlist mode Chen may go on with nothing left. The fourth
  // reading then has no source.
  Object.assign(store.get(shop), { enforcementMode, enforcedIds: [LIN.id] });
  expect(sources(store, CHEN.id, 4)).toEqual([source, source, source, 'none']);
  expect(tarotQuotaResponseSchema.parse(quotaOf(store, CHEN.id)).canStart).toBe(true);
});
