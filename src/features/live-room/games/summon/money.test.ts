/*
 * Plays whole draws against the sandbox server and checks the money: what was paid, what is still
 * pending on the device and which callbacks were called. A test opens a world, enters the room,
 * and prepares mishaps with `sandbox.next` before the draw that is to meet them. Where a second
 * `enter` follows `stop`, it stands for a later visit: the new game finds the earlier draw in the
 * journal kept on the device.
 */
import type { LiveSummonDrawCount } from '@orlavo/shared-types/live-summon';
import { expect, onTestFinished, test } from 'vitest';
import { keyValueStore } from '@/platform/key-value-store';
import { fillDevice } from '@/platform/key-value-store/testing/fill-device';
import { paidTurns } from '@/services/paid-turns';
import { openSandbox } from '@/services/testing/sandbox';
import { CHEN, LIN } from '../../../../../sandbox/people/seed';
import { createSummonGame } from './create-summon-game';
import { pendingSummonSchema, pendingSummons } from './pending-summons';

const DRAW = 'POST /live-rooms/*/summon';
const LOOK_UP = 'GET /live-rooms/*/summon/orders/*';
/**
 * Coins by number of draws, used both as the price agreed to and as the sum expected to be paid.
 */
const PRICES = { 1: 20, 10: 200, 50: 1000 };

/** Lin and Chen watch a seeded room on one device. In the voice room, the app itself announces what was drawn. */
async function openWorld(roomId: 'moonlight-tarot' | 'cerita-mimpi' = 'moonlight-tarot') {
  const { sandbox, become } = await openSandbox(LIN);
  for (const { phoneNumber } of [LIN, CHEN]) sandbox.admitToLive(roomId, phoneNumber);
  sandbox.setCoins(CHEN.phoneNumber, 2000);
  // Chen's 2000 covers the dearest draw, of 1000. Lin keeps the seeded balance, so it has to be
  // read before anything is spent.
  const before = { [LIN.id]: sandbox.coinsOf(LIN.phoneNumber), [CHEN.id]: 2000 };

  /** A visit to the room: its reveals, and what it announces. */
  const enter = () => {
    const told = { drawn: 0, missed: 0, played: 0, short: 0, otherPrice: 0 };
    const count = (name: keyof typeof told) => () => {
      told[name] += 1;
    };
    const game = createSummonGame({
      roomId,
      sessionId: `${roomId}-1`,
      onDrawn: count('drawn'),
      onMissed: count('missed'),
      onPlayed: count('played'),
      onInsufficientBalance: count('short'),
      onOtherPrice: async () => count('otherPrice')(),
    });
    // A game still polling or waiting for its deadline would otherwise run on into the next test.
    onTestFinished(game.stop);
    const state = game.store.getState;
    const draw = (
      drawCount: LiveSummonDrawCount,
      presentation?: 'deferred',
      priceCoins = PRICES[drawCount],
    ) => game.draw({ count: drawCount, priceCoins }, presentation);
    // A reveal may come from a later look-up and not from the press itself, so it is polled for.
    return { ...game, draw, state, told, revealed: () => expect.poll(() => state().reveal).not.toBeNull() };
  };
  return {
    sandbox,
    enter,
    become,
    /** The answer that `next` has prepared for the look-up goes to the game's own, not to that of the next press. */
    lookedUp: () =>
      expect.poll(() => sandbox.requests.some((request) => request.includes('/summon/orders/'))).toBe(true),
    paid: (who: typeof LIN | typeof CHEN = LIN) => (before[who.id] ?? 0) - sandbox.coinsOf(who.phoneNumber),
    // Looks at the stored record itself, so it is true while either user has a draw in it.
    isPending: () => keyValueStore.get('live-streaming.live-summon.pending.v1') !== null,
  };
}

// To the game all three look alike: it can't tell whether the draw was made, so it locks itself to
// that count and asks.
test.each([{ loseAnswer: true }, { status: 503 }, { status: 503, actFirst: true }])(
  'pays once, and shows what was drawn, when the server answers %o',
  async (mishap) => {
    const { sandbox, enter, lookedUp, paid, isPending } = await openWorld();
    const game = enter();
    sandbox.next(DRAW, mishap);
    sandbox.next(LOOK_UP, { status: 503 });
    // The second press finds `drawing` already set, as the first sets it before it awaits
    // anything, and returns without a request.
    await Promise.all([game.draw(10, 'deferred'), game.draw(10, 'deferred')]);
    expect(game.state()).toMatchObject({ lockedTo: 10, notice: 'inFlight' });
    await lookedUp();
    // Turned away on the device, because the game is locked to 10. The next press has the same
    // count and is let through.
    await game.draw(50, 'deferred');
    await game.draw(10, 'deferred');
    await game.revealed();
    // The key is kept while the gifts are on show, so that a reload at this point can still find
    // them.
    expect([paid(), game.state().reveal?.order.drawCount, isPending()]).toEqual([PRICES[10], 10, true]);
    game.endReveal();
    // Finds no reveal any more and does nothing, as happens when the button and the deadline come
    // together.
    game.endReveal();
    expect([isPending(), game.told]).toEqual([
      false,
      { drawn: 1, missed: 0, played: 0, short: 0, otherPrice: 0 },
    ]);
  },
);

test.each(['RATE_LIMITED', 'SUMMON_DISABLED'])(
  'shows what was paid for when only the repeat is refused as %s',
  async (code) => {
    const { sandbox, enter, lookedUp, paid } = await openWorld();
    const game = enter();
    sandbox.next(DRAW, { loseAnswer: true });
    sandbox.next(LOOK_UP, { status: 503 });
    await game.draw(10, 'deferred');
    await lookedUp();
    // This refusal speaks of the repeat only. Taken for the fate of the first draw, it would hide
    // gifts that 200 coins were paid for.
    sandbox.next(DRAW, { status: 409, body: { code, message: 'No' } });
    await game.draw(10, 'deferred');
    expect([paid(), game.state().reveal?.order.drawCount]).toEqual([PRICES[10], 10]);
  },
);

test('pays for one of two draws when the first arrives after the server has denied it', async () => {
  const { sandbox, enter, paid } = await openWorld();
  const first = enter();
  sandbox.hold(DRAW);
  const isLate = first.draw(50, 'deferred');
  // Ends the visit, not the request: the draw of 50 is still on its way to the server.
  first.stop();
  const game = enter();
  game.resume();
  // The server knows no such order yet, so the lock opens, but the key stays in the journal
  // because the held request may still arrive.
  await expect.poll(() => game.state().lockedTo).toBeNull();
  // Goes out under the key of the draw of 50, so the server can take only one of them.
  const next = game.draw(1, 'deferred');
  sandbox.release();
  await Promise.all([isLate, next]);
  await game.revealed();
  // Either may win, so the price to expect, 1000 or 20, follows from the order that is shown.
  const count = game.state().reveal?.order.drawCount ?? 1;
  expect(paid()).toBe(PRICES[count]);
});

test('draws anew after another window has shown a draw whose answer was lost here', async () => {
  const { sandbox, enter, paid } = await openWorld();
  const game = enter();
  sandbox.next(DRAW, { loseAnswer: true });
  sandbox.next(LOOK_UP, { status: 503 });
  await game.draw(1, 'deferred');
  // Does what the other window would do at the end of its reveal: it notes the draw as settled,
  // then lets go of its key.
  for (const draw of pendingSummons.list()) {
    paidTurns('summon', pendingSummonSchema).noteSettled(draw);
    pendingSummons.release(draw.idempotencyKey);
  }
  // The game still holds the key it is asking about. Its next look-up comes 2 seconds after the
  // failed one, longer than the default wait of `expect.poll`.
  await expect.poll(() => game.state().reveal, { timeout: 5000 }).not.toBeNull();
  game.endReveal();
  await game.draw(10, 'deferred');
  expect([game.state().reveal?.order.drawCount, paid()]).toEqual([10, PRICES[1] + PRICES[10]]);
});

test.each(['moonlight-tarot', 'cerita-mimpi'] as const)(
  'shows in %s after a reload what was drawn before, to whoever has paid for it',
  async (roomId) => {
    const { enter, become, paid, isPending } = await openWorld(roomId);
    const mode = roomId === 'cerita-mimpi' ? undefined : 'deferred';
    const first = enter();
    await first.draw(1, mode);
    // Stops the timer without ending the reveal, so Lin's key stays behind.
    first.stop();

    become(CHEN);
    const other = enter();
    other.resume();
    // The journal lists only the current user's draws, so Lin's doesn't lock Chen's game.
    expect(other.state().lockedTo).toBeNull();
    await other.draw(50, mode);
    other.endReveal();
    // Chen's draw has been let go of, and what remains is Lin's.
    expect(isPending()).toBe(true);

    become(LIN);
    const game = enter();
    game.resume();
    await game.revealed();
    game.endReveal();
    // Without 'deferred' the order has no delivery, and the end of the reveal leaves the
    // announcing to this device.
    expect(game.told.played).toBe(mode ? 0 : 1);
    expect([paid(), paid(CHEN), isPending()]).toEqual([PRICES[1], PRICES[50], false]);
  },
);

test.each([
  ['INSUFFICIENT_BALANCE', { lockedTo: null, notice: 'insufficient' }],
  ['SUMMON_DISABLED', { lockedTo: null, notice: 'disabled' }],
  ['RATE_LIMITED', { lockedTo: null, notice: 'failed' }],
  // The key is of no use any more, and no order stands under it.
  ['IDEMPOTENCY_CONFLICT', { lockedTo: null, notice: 'failed' }],
])('is done with a draw that is refused as %s', async (code, state) => {
  const { sandbox, enter, paid, isPending } = await openWorld();
  const game = enter();
  sandbox.next(DRAW, { status: 409, body: { code, message: 'No' } });
  await game.draw(1, 'deferred');
  // A conflict is settled only by a look-up that finds no order, hence the polling. The other
  // codes end the draw at once.
  await expect.poll(() => game.state()).toMatchObject(state);
  expect([paid(), isPending(), game.told.short]).toEqual([0, false, code === 'INSUFFICIENT_BALANCE' ? 1 : 0]);
  await game.draw(50, 'deferred');
  expect(paid()).toBe(PRICES[50]);
});

test('draws at no other price than the one that was agreed on', async () => {
  const { enter, paid, isPending } = await openWorld();
  const game = enter();
  // Agrees to 150 where the panel says 200.
  await game.draw(10, 'deferred', PRICES[10] - 50);
  expect(game.state()).toMatchObject({ lockedTo: null, notice: 'otherPrice' });
  expect([paid(), isPending(), game.told.otherPrice]).toEqual([0, false, 1]);
  await game.draw(10, 'deferred');
  expect(paid()).toBe(PRICES[10]);
});

test('says what was given while nobody could show it', async () => {
  const { sandbox, enter, isPending } = await openWorld();
  const first = enter();
  await first.draw(10, 'deferred');
  first.stop();
  // Takes the server past the time the gifts were due, which leaves no time to show them.
  sandbox.advanceClock(20_000);
  const game = enter();
  game.resume();
  await expect.poll(() => game.told.missed).toBe(1);
  expect([game.state().reveal, isPending()]).toEqual([null, false]);
});

test('draws nothing on a full device', async () => {
  const { enter, paid } = await openWorld();
  const game = enter();
  // The key can't be stored now, and a draw without a stored key mustn't be paid for: after a lost
  // answer nothing could find it again.
  fillDevice();
  await game.draw(10, 'deferred');
  expect([game.state().notice, paid()]).toEqual(['failed', 0]);
});
