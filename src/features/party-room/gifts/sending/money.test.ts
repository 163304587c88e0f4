/*
 * Runs the gift sending controller, the panel store and the stored command together against a
 * sandbox server, to see that a gift is charged once at most, whatever gets lost on the way. A
 * test opens a world with 100 coins, starts a controller, lets it send or recover, and then checks
 * the outcome along with the panel, the stored command or the ledger. Panel and stored command are
 * shared by the whole module, so start() resets the panel before it builds a controller.
 */
import { expect, test, vi } from 'vitest';
import { fillDevice } from '@/platform/key-value-store/testing/fill-device';
import { ApiError } from '@/services/api';
import { openSandbox } from '@/services/testing/sandbox';
import { useBillingStore } from '@/store/billing.store';
import { signInAs } from '@/store/testing/device';
import { liveGiftOf } from '../../../../../sandbox/live-gifts/catalog';
import { LIN } from '../../../../../sandbox/people/seed';
import { ROOMS } from '../../../../../sandbox/voice-rooms/seeded-rooms';
import { createLiveGiftSendController } from './create-send-controller';
import { getLiveGiftOrderByIdempotencyKey, sendLiveGift } from './orders';
import { useLiveGiftPanelStore } from './panel-store';
import {
  clearPendingLiveGiftCommand,
  readPendingLiveGiftCommand,
  writePendingLiveGiftCommand,
} from './pending-command';

const ROOM = ROOMS.teaAndStars;
const PHONE = LIN.phoneNumber;
/**
 * Kept as a function, so that panel() reads the state of that moment; a snapshot taken once would
 * be stale after the next change.
 */
const panel = useLiveGiftPanelStore.getState;
type Send = typeof sendLiveGift;

/** Sends at the price that the panel shows. */
function createSender(services: Parameters<typeof createLiveGiftSendController>[0]) {
  // The default price is looked up at each call from the gift then selected: a lantern gives 52,
  // no selection gives 0. A test passes a number of its own, such as 50, to act as a panel that
  // showed another price.
  const { sendSelected, ...controller } = createLiveGiftSendController(services);
  const shownPrice = () => liveGiftOf(panel().selectedGiftId ?? '')?.priceCoins ?? 0;
  return { ...controller, sendSelected: (priceCoins = shownPrice()) => sendSelected(priceCoins) };
}

/** A sandbox of its own, an empty device, and Lin in a room with a lantern (52 coins) chosen. */
async function openWorld() {
  const { sandbox } = await openSandbox(LIN);
  // One lantern at 52 leaves 48, the balance that the tests look for after a single payment.
  sandbox.setCoins(PHONE, 100);
  sandbox.enterPartyRoom(ROOM, PHONE);

  const refreshWallet = vi.fn();
  /** Each is the app after a restart. */
  function start(sendGift: Send = sendLiveGift, getGiftOrder = getLiveGiftOrderByIdempotencyKey) {
    // This wipes the panel but not the stored command, which is how a second start() can find a
    // gift that the first one left open.
    panel().reset();
    panel().openPanel(ROOM);
    panel().selectGift('lantern');
    return createSender({ sendGift, getGiftOrder, refreshWallet });
  }
  // Counts bookings instead of coins, so a gift that was charged twice would show as 2.
  const paid = () => sandbox.ledgerOf(PHONE).filter(({ reason }) => reason === 'live_gift').length;
  return { sandbox, start, paid, refreshWallet };
}

/**
 * Fails without any answer from the server, so the sender can't tell whether the gift was booked.
 */
const lose = () => Promise.reject(new ApiError('Network Error', { code: 'ERR_NETWORK' }));

/** Strikes the first request. */
function once(mishap: (send: () => ReturnType<Send>) => Promise<never>): Send {
  let hasStruck = false;
  return (...given) => {
    if (hasStruck) return sendLiveGift(...given);
    // Set before the mishap runs, so that a repeat goes through to the real call. The mishap gets
    // the real send as a function and decides whether the server acts: lose ignores it, while
    // send().then(lose) books the gift first and loses only the answer.
    hasStruck = true;
    return mishap(() => sendLiveGift(...given));
  };
}

// The last column counts wallet refreshes. A lost request booked nothing, so the gift goes out
// again and its direct answer brings the balance. After a lost answer the order comes from a
// look-up, which calls for one refresh.
test.each<[string, Send, refreshes: number]>([
  ['nothing', sendLiveGift, 0],
  ['the request', once(lose), 0],
  ['the answer', once((send) => send().then(lose)), 1],
])('is paid once and delivered when %s is lost', async (_what, send, refreshes) => {
  const { sandbox, start, paid, refreshWallet } = await openWorld();
  const { sendSelected } = start(async (roomId, request) => {
    // Checked from inside the send, because the command has to be on the device before the request
    // leaves. Otherwise an app that dies in between would have no key to ask about.
    expect(readPendingLiveGiftCommand()).toMatchObject({ roomId, request, senderUserId: LIN.id });
    return send(roomId, request);
  });
  // Two taps in the same tick. The second has to join the first, as toBe below asks for the very
  // same result object.
  const [first, second] = await Promise.all([sendSelected(), sendSelected()]);
  expect(first).toMatchObject({ status: 'succeeded', response: { remainingBalance: { balanceTotal: 48 } } });
  expect(second).toBe(first);
  expect([paid(), sandbox.coinsOf(PHONE), readPendingLiveGiftCommand()]).toEqual([1, 48, null]);
  expect(panel().sendStatus).toBe('succeeded');
  // What a look-up tells of the wallet may be long past.
  expect(refreshWallet).toHaveBeenCalledTimes(refreshes);
});

test.each(['the request', 'the answer'])('goes on after a restart when %s was lost', async (what) => {
  const { start, paid } = await openWorld();
  // Sending and look-up both fail, so this run can't learn the outcome. In one case the gift is
  // paid for by then, in the other nothing has reached the server.
  const before = start(async (...given) => {
    if (what === 'the answer') await sendLiveGift(...given);
    return lose();
  }, lose);
  expect(await before.sendSelected()).toMatchObject({ status: 'pending_confirmation' });
  expect(panel().sendStatus).toBe('confirming');

  const after = start();
  // A different choice on purpose: recovery has to take the gift from the stored command and put
  // the lantern back on the panel.
  panel().selectGift('moon');
  expect(await after.recoverPending(ROOM)).toMatchObject({ status: 'succeeded', response: { quantity: 1 } });
  expect(panel()).toMatchObject({ sendStatus: 'succeeded', selectedGiftId: 'lantern' });
  expect([paid(), readPendingLiveGiftCommand()]).toEqual([1, null]);
});

test('takes a refusal for the last word', async () => {
  const { sandbox, start, paid } = await openWorld();
  const { sendSelected } = start();
  panel().selectGift('moon');
  expect(await sendSelected()).toEqual({ status: 'failed', code: 'INSUFFICIENT_BALANCE' });
  expect(readPendingLiveGiftCommand()).toBeNull();
  panel().openRecharge();
  expect(panel()).toMatchObject({ sendStatus: 'idle', failureCode: null });

  panel().selectGift('tea');
  // A 400 settles the matter even with a code that the app doesn't know, which comes out as
  // UNKNOWN.
  sandbox.next('POST /voice-rooms/*/gifts', { status: 400, body: { code: 'SOMETHING_NEW' } });
  expect(await sendSelected()).toEqual({ status: 'failed', code: 'UNKNOWN' });
  expect(paid()).toBe(0);
});

test('gives nothing at another price than the panel has shown, also after a restart', async () => {
  const { sandbox, start, paid } = await openWorld();
  expect(await start().sendSelected(50)).toEqual({ status: 'failed', code: 'OTHER_PRICE' });

  // Its request never arrived.
  const request = { giftId: 'lantern', quantity: 1, idempotencyKey: 'gift-1' } as const;
  const createdAt = sandbox.now();
  // Written by hand, as an interrupted send would have left it: shown at 50 while the lantern
  // costs 52. Recovery has to drop it unpaid.
  writePendingLiveGiftCommand({ createdAt, request, roomId: ROOM, senderUserId: LIN.id, priceCoins: 50 });
  expect(await start().recoverPending(ROOM)).toEqual({ status: 'failed', code: 'OTHER_PRICE' });
  expect([paid(), readPendingLiveGiftCommand()]).toEqual([0, null]);
});

test('gives nothing at a price that was raised after its request was lost and another window let go of it', async () => {
  const { start, paid } = await openWorld();
  // Called only to put the room and the lantern on the panel; the controller for this test is
  // built below with its own catalog.
  start();
  let hasPassed = false;
  const gift = liveGiftOf('lantern');
  const { sendSelected, recoverPending } = createLiveGiftSendController({
    getCatalog: async () => ({ gifts: [{ ...gift, priceCoins: hasPassed ? 52 : 40 }] }) as never,
    sendGift: (...given) => (hasPassed ? sendLiveGift(...given) : lose()),
  });
  expect(await sendSelected(40)).toMatchObject({ status: 'pending_confirmation' });
  // From here on only the panel knows of the gift. It has the key, room and gift but no field for
  // the price, and still the rise from 40 to 52 must be noticed.
  clearPendingLiveGiftCommand(panel().activeIdempotencyKey ?? '');
  hasPassed = true;
  expect(await recoverPending(ROOM)).toEqual({ status: 'failed', code: 'OTHER_PRICE' });
  expect(paid()).toBe(0);
});

test.each([408, 429, 503])('pays once when the server acts and answers %i', async (status) => {
  const { sandbox, start, paid } = await openWorld();
  const { sendSelected } = start();
  // With actFirst the server books the gift and then reports an error, so these statuses can't be
  // taken for a refusal.
  sandbox.next('POST /voice-rooms/*/gifts', { status, actFirst: true });
  expect(await sendSelected()).toMatchObject({ status: 'succeeded' });
  expect([paid(), sandbox.coinsOf(PHONE)]).toEqual([1, 48]);
});

test('leaves nothing of it to whoever signs in meanwhile', async () => {
  const { start } = await openWorld();
  useBillingStore.getState().clear();
  const { sendSelected, recoverPending } = start(async (...given) => {
    const order = await sendLiveGift(...given);
    // The account changes after the gift is booked and before the controller sees the answer,
    // which then belongs to someone no longer signed in.
    signInAs('chen');
    return order;
  });
  expect(await sendSelected()).toEqual({ status: 'not_ready' });
  expect(panel()).toMatchObject({ sendStatus: 'idle', roomId: null });
  expect(readPendingLiveGiftCommand()).toBeNull();

  const request = { giftId: 'tea', quantity: 1, idempotencyKey: 'gift-1' } as const;
  // Lin's command while Chen is signed in. Recovery may neither send it nor leave it on the
  // device.
  writePendingLiveGiftCommand({
    createdAt: '2026-01-01T00:00:00Z',
    request,
    roomId: ROOM,
    senderUserId: LIN.id,
  });
  expect(await recoverPending(ROOM)).toEqual({ status: 'not_ready' });
  expect(readPendingLiveGiftCommand()).toBeNull();
});

test('lets go of a gift that another window has settled', async () => {
  const { start, paid } = await openWorld();
  const { sendSelected } = start(
    once((send) => send().then(lose)),
    lose,
  );
  expect(await sendSelected()).toMatchObject({ status: 'pending_confirmation' });
  clearPendingLiveGiftCommand(panel().activeIdempotencyKey ?? '');
  // Built without the failing services, so that its own look-up can find the booked order by the
  // key that the panel still holds.
  const here = createLiveGiftSendController({ refreshWallet() {} });
  expect(await here.recoverPending(ROOM)).toMatchObject({ status: 'succeeded' });
  expect([paid(), panel().sendStatus]).toEqual([1, 'succeeded']);
});

test('sends nothing on a full device', async () => {
  const { start, paid } = await openWorld();
  const { sendSelected } = start();
  // The command can no longer be stored, and a gift without a stored command must not go out.
  fillDevice();
  expect([await sendSelected(), paid()]).toEqual([{ status: 'failed', code: 'UNKNOWN' }, 0]);
});
