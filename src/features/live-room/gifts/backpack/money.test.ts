/*
 * Runs the backpack's send coordinator against a sandbox server and checks that tea leaves the
 * backpack once at most. Each test opens a world of its own, spoils an answer, the stored record
 * or the device's storage, and compares the outcome with the tea left and the coins spent.
 */
import { expect, test } from 'vitest';
import { keyValueStore, NotStoredError } from '@/platform/key-value-store';
import { fillDevice } from '@/platform/key-value-store/testing/fill-device';
import { openSandbox } from '@/services/testing/sandbox';
import { CHEN, LIN } from '../../../../../sandbox/people/seed';
import { hasPendingBackpackSend, resumeBackpackSend, submitBackpackSend } from './backpack-send.coordinator';

const SEND = 'POST /live-rooms/*/game-backpack';
const LOOK_UP = 'GET /live-rooms/*/game-backpack/orders/*';

/** Chen is on air, and Lin watches with three cups of tea in her backpack. */
async function openWorld() {
  const { sandbox } = await openSandbox(LIN);
  const { roomId, sessionId } = sandbox.goLive(CHEN.phoneNumber);
  sandbox.admitToLive(roomId, LIN.phoneNumber);
  // Noted before any gift, so that `left` can tell the coins spent as a difference: 0 means that
  // the backpack alone has paid.
  const coins = sandbox.coinsOf(LIN.phoneNumber);
  return {
    sandbox,
    give: (quantity: number) => submitBackpackSend({ roomId, sessionId, giftId: 'tea', quantity }),
    /** What is left of the tea, and what else Lin has paid. */
    left: () => [sandbox.backpackOf(LIN.phoneNumber).tea ?? 0, coins - sandbox.coinsOf(LIN.phoneNumber)],
  };
}

test.each([{ loseAnswer: true }, { status: 503 }])(
  'gives a gift once when the server answers %o',
  async (mishap) => {
    const { sandbox, give, left } = await openWorld();
    sandbox.next(SEND, mishap);
    // Two calls at the same moment share one send, down to the same result object, so a double tap
    // takes 2 of the 3 teas and not 4.
    const [first, second] = await Promise.all([give(2), give(2)]);
    expect(first).toMatchObject({ outcome: 'unknown' });
    expect(second).toBe(first);
    // A lookup that is turned away says nothing about the gift, so it stays unknown and is not
    // taken for refused.
    sandbox.next(LOOK_UP, { status: 429, body: { code: 'RATE_LIMITED' } });
    expect(await resumeBackpackSend()).toMatchObject({ outcome: 'unknown' });
    sandbox.next(LOOK_UP, { status: 200, body: { status: 'processing' } });
    expect(await resumeBackpackSend()).toMatchObject({
      outcome: 'answered',
      answer: { status: 'processing' },
    });
    // Another gift has to wait: this leads to what has become of the first.
    expect(await give(1)).toMatchObject({
      outcome: 'answered',
      answer: { quantity: 2, remainingQuantity: 1 },
    });
    // 3 teas less the first gift's 2 leave 1, so the later gift of 1 was not sent. With nothing
    // pending, `resumeBackpackSend` returns null itself and no promise.
    expect([left(), hasPendingBackpackSend(), resumeBackpackSend()]).toEqual([[1, 0], false, null]);
  },
);

test('is done with what the server refuses, at once or later', async () => {
  const { sandbox, give, left } = await openWorld();
  const refused = { outcome: 'refused', error: { code: 'BACKPACK_INSUFFICIENT_QUANTITY' } };
  expect(await give(5)).toMatchObject(refused);
  sandbox.next(SEND, { loseAnswer: true });
  // 9 is more than the 3 in stock, but the refusal is lost on its way, so only the resume can
  // learn of it.
  expect(await give(9)).toMatchObject({ outcome: 'unknown' });
  expect(await resumeBackpackSend()).toMatchObject(refused);
  expect([left(), hasPendingBackpackSend()]).toEqual([[3, 0], false]);
});

// Without `giftId` the record still has its room and key, which is enough to ask for the outcome.
// Text that can't be parsed is given up: the resume yields null, hence the undefined outcome.
test.each<[string, (text: string) => string, outcome: string | undefined]>([
  ['lacks its gift', (text) => text.replace('"giftId"', '"gift"'), 'answered'],
  ['is no JSON', (text) => text.slice(1), undefined],
])('comes out of a stored gift that %s', async (_what, damage, outcome) => {
  const { sandbox, give, left } = await openWorld();
  sandbox.next(SEND, { loseAnswer: true });
  await give(1);
  const [key = ''] = keyValueStore.keys().filter((each) => each.startsWith('game-backpack.pending'));
  keyValueStore.set(key, damage(keyValueStore.get(key) ?? ''));
  expect((await resumeBackpackSend())?.outcome).toBe(outcome);
  expect(hasPendingBackpackSend()).toBe(false);
  expect(await give(2)).toMatchObject({ outcome: 'answered' });
  // The damaged send took 1 and the next one 2, which makes all 3: giving up a record doesn't
  // bring its tea back.
  expect(left()).toEqual([0, 0]);
});

test('gives nothing on a full device', async () => {
  const { give, left } = await openWorld();
  fillDevice();
  await expect(give(1)).rejects.toThrow(NotStoredError);
  expect(left()).toEqual([3, 0]);
});
