/*
 * Plays the egg game against a sandbox server and compares three things after each mishap: the
 * state of the game's store, the coins that left the balance and the gifts in the backpack. Every
 * test opens its own world, then enters the room one or more times. Games entered in the same
 * world share the device's storage and the server, so a second one stands for a reload or another
 * window. Mishaps are queued with `sandbox.next` before the request they are meant for.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { fillDevice } from '@/platform/key-value-store/testing/fill-device';
import { openSandbox } from '@/services/testing/sandbox';
import { CHEN, LIN } from '../../../../../sandbox/people/seed';
import { createEggGame } from './create-egg-game';

const PLAY = 'POST /live-rooms/*/lucky-egg';
const LOOK_UP = 'GET /live-rooms/*/lucky-egg/orders/*';
/**
 * Enough for ten eggs at the usual 20 coins each, but not for ten at the raised price of 100.
 */
const COINS = 500;

/** Lin is on air, and Chen watches: what he wins goes into his backpack. */
async function openWorld() {
  const { sandbox } = await openSandbox(CHEN);
  const room = sandbox.goLive(LIN.phoneNumber);
  sandbox.admitToLive(room.roomId, CHEN.phoneNumber);
  sandbox.setCoins(CHEN.phoneNumber, COINS);

  return {
    sandbox,
    /** As after a reload. */
    enter() {
      // Fresh mocks for each entry, so a call can be traced to the game that made it.
      const events = {
        onResult: vi.fn(),
        onGiven: vi.fn(),
        onConfigChanged: vi.fn(async () => {}),
        onInsufficientBalance: vi.fn(),
      };
      const game = createEggGame({ roomId: room.roomId, sessionId: room.sessionId, ...events });
      // `stop` is handed over without its object, and the reload test also calls it by hand, so it
      // must work unbound and bear a second call.
      onTestFinished(game.stop);
      return { ...game, events, now: game.store.getState };
    },
    // Read from the server's balance and not from the game's state, so a double charge shows even
    // if the game believes it paid once.
    paid: () => COINS - sandbox.coinsOf(CHEN.phoneNumber),
    won: () => sandbox.backpackOf(CHEN.phoneNumber),
  };
}

const TEN = ['tea', 'tea', 'lotus', 'tea', 'tea', 'tea', 'tea', 'tea', 'tea', 'tea'];
/**
 * The nine teas and the lotus are drawn from `TEN`. The ten blossoms aren't listed there: one
 * comes with every egg.
 */
const WON = { tea: 9, lotus: 1, blossom: 10 };

test.each([{ loseAnswer: true }, { status: 503 }])(
  'sells ten eggs once when the server answers %o',
  async (mishap) => {
    const { sandbox, enter, paid, won } = await openWorld();
    sandbox.fillEggs(...TEN);
    // Only one answer goes wrong, so a later press can get through.
    sandbox.next(PLAY, mishap);
    const { smash, now, endReveal, events } = enter();
    // Two presses at once must count as one purchase, or the balance would drop by 400.
    await Promise.all([smash(10, 1), smash(10, 1)]);
    expect(now()).toMatchObject({ notice: 'checking', lockedTo: 10, reveal: null });
    // While ten eggs are unsettled, a press for another number neither buys nor changes the state.
    await smash(1, 1);
    expect(now()).toMatchObject({ notice: 'checking', lockedTo: 10, reveal: null });

    // The same choice again settles the old order: 200 coins in all, and the lock is lifted.
    await smash(10, 1);
    expect(now()).toMatchObject({ notice: null, lockedTo: null, reveal: { order: { chargedCoins: 200 } } });
    // Ending the reveal twice must report the gifts once.
    endReveal();
    endReveal();
    await expect.poll(() => events.onGiven).toHaveBeenCalledOnce();
    expect([paid(), won()]).toEqual([200, WON]);
    // With the first order closed, a new egg is a new purchase: 200 + 20 = 220.
    await smash(1, 1);
    expect(paid()).toBe(220);
  },
);

test.each(['in time', 'too late'])('shows what was won before a reload, %s', async (when) => {
  const { sandbox, enter, paid, won } = await openWorld();
  sandbox.fillEggs(...TEN);
  const before = enter();
  await before.smash(10, 1);
  before.stop();
  // Past the deadline the gifts have gone out, so the order comes back with `deadline` null but
  // with its ten results.
  if (when === 'too late') await sandbox.advanceClock(15_000);

  const { follow, now, endReveal, events } = enter();
  onTestFinished(follow(false));
  await expect.poll(() => now().reveal?.order.results).toHaveLength(10);
  expect(now().reveal?.deadline === null).toBe(when === 'too late');
  endReveal();
  await expect.poll(() => events.onGiven).toHaveBeenCalled();
  // The last entry starts from what is stored, so its null lock shows that the finished order was
  // released on the device too, and not just in memory.
  expect([paid(), won(), now().lockedTo, enter().now().lockedTo]).toEqual([200, WON, null, null]);
});

test('sells new eggs after another window has shown those whose answer was lost here', async () => {
  const { sandbox, enter, paid } = await openWorld();
  sandbox.next(PLAY, { loseAnswer: true });
  // Both have the same user, room and session, and so the same stored order. The second one's
  // press picks up the eggs whose answer the first one lost.
  const [first, second] = [enter(), enter()];
  await first.smash(10, 1);
  await second.smash(10, 1);
  second.endReveal();
  onTestFinished(first.follow(true));
  // The first window must notice that the order was released elsewhere. Otherwise its press for
  // one egg would still be held by the lock on ten.
  await expect.poll(() => first.now().lockedTo).toBeNull();
  await first.smash(1, 1);
  expect([first.now().reveal?.order.drawCount, paid()]).toEqual([1, 220]);
});

test('keeps paid eggs when the server refuses to say what has become of them', async () => {
  const { sandbox, enter, paid } = await openWorld();
  sandbox.next(PLAY, { loseAnswer: true });
  // A refused look-up says nothing about whether the eggs were sold, so the order must stay stored
  // and locked.
  sandbox.next(LOOK_UP, { status: 429, body: { code: 'RATE_LIMITED', message: 'Later' } });
  const { smash, now } = enter();
  await smash(10, 1);
  await smash(10, 1);
  expect(now()).toMatchObject({ notice: 'checking', lockedTo: 10 });
  await smash(10, 1);
  expect([paid(), now().reveal?.order.drawCount]).toEqual([200, 10]);
});

test('buys no second time when a confirmation finds eggs that were given out long ago', async () => {
  const { sandbox, enter, paid } = await openWorld();
  sandbox.next(PLAY, { loseAnswer: true });
  const { smash, now } = enter();
  await smash(10, 1);
  // Long enough for the gifts to go out, so the press below meets an order that is already over.
  // It must show that one and not buy ten more.
  await sandbox.advanceClock(15_000);
  await smash(10, 1);
  expect(now().reveal).toMatchObject({ deadline: null, order: { drawCount: 10 } });
  expect(paid()).toBe(200);
});

test('is done with what the server refuses', async () => {
  const { sandbox, enter, paid } = await openWorld();
  const { smash, now, events } = enter();
  sandbox.changeEggPrice(100);
  // Still names configuration 1, which the new price has replaced. The refusal is final, so
  // nothing stays locked.
  await smash(1, 1);
  expect(events.onConfigChanged).toHaveBeenCalledOnce();
  expect(now()).toMatchObject({ notice: 'configChanged', lockedTo: null });
  // Configuration 2 is accepted, but ten eggs at 100 coins cost 1000 and Chen has 500.
  await smash(10, 2);
  expect(events.onInsufficientBalance).toHaveBeenCalledOnce();
  expect([now().lockedTo, paid()]).toEqual([null, 0]);
});

test('sells no eggs on a full device', async () => {
  const { enter, paid } = await openWorld();
  const { smash, now } = enter();
  // Filled after entering, so what fails is storing the order. Nothing may be charged for an order
  // that the device couldn't keep.
  fillDevice();
  await smash(10, 1);
  expect([now().notice, paid()]).toEqual(['failed', 0]);
});
