/*
 * Plays whole gift orders against the sandbox server and checks that coins and shown gifts agree.
 * openWorld sets up a host on air and a viewer with coins; openApp builds the sender and the
 * reports on the real key-value store, so a second call acts as a restart that finds the tasks of
 * the first. Each mishap disturbs one step, and afterwards the host's gift count and the viewer's
 * balance are compared.
 */
import type { RelayPushKey } from '@orlavo/shared-types/relay';
import { expect, test } from 'vitest';
import { getApiBaseUrl } from '@/core/addresses/server-address';
import type { Clock } from '@/core/time/clock';
import { keyValueStore } from '@/platform/key-value-store';
import { fillDevice } from '@/platform/key-value-store/testing/fill-device';
import { openSandbox } from '@/services/testing/sandbox';
import { getUserId } from '@/store/auth.store';
import { actAs } from '../../../../../sandbox/cast/actor';
import { liveIdOf } from '../../../../../sandbox/live/room';
import { MEI } from '../../../../../sandbox/people/friends';
import { knownPerson } from '../../../../../sandbox/people/people';
import { CHEN, LIN } from '../../../../../sandbox/people/seed';
import { createGiftReports } from './create-gift-reports';
import { createGiftSending, type GiftOutcome } from './create-gift-sending';
import {
  getTencentGiftOrderByIdempotency,
  prepareTencentLiveGift,
  reportTencentGiftProviderResult,
} from './orders';
import { createReportTasks } from './report-tasks';

const PRICE = 52;
/**
 * Enough for three gifts, so a double charge would go through and show up in the balance instead
 * of being refused.
 */
const COINS = 3 * PRICE;
const PREPARE = 'POST /live-streaming/rooms/*/gifts/prepare';
const LOOK_UP = 'GET /live-streaming/rooms/*/gift-orders/by-idempotency/*';
const REPORT = 'POST /live-streaming/gift-orders/*/*';

/** Waits for nothing, and counts the time all the same. */
function hastyClock(): Clock {
  // Each timer fires after about a millisecond and moves the time to when it was due: after a wait
  // of 10 seconds, now() is 10 seconds later. Timers due in 10 and 5 seconds fire in the order
  // they were set, so without the maximum the second would turn the time back.
  let now = Date.now();
  return {
    now: () => now,
    at(time, run) {
      const timer = setTimeout(() => {
        now = Math.max(now, time);
        run();
      }, 1);
      return () => clearTimeout(timer);
    },
    wait: () => Promise.reject(new Error('Not used')),
    every: () => () => {},
  };
}

/** Chen is on air, and Lin watches. */
async function openWorld() {
  const { sandbox, become } = await openSandbox(LIN);
  const accessToken = become(LIN);
  sandbox.setCoins(LIN.phoneNumber, COINS);
  const room = sandbox.goLive(CHEN.phoneNumber);
  sandbox.admitToLive(room.roomId, LIN.phoneNumber);
  const liveID = liveIdOf(room);
  let gifts = 0;
  // Counted at the host's end, so a gift is shown only if it really reached the room.
  actAs(sandbox.store, room.host).onPush((key: RelayPushKey) => {
    if (typeof key !== 'string' && key.name === 'onReceiveGift') gifts += 1;
  });
  const viewerWindow = actAs(sandbox.store, knownPerson(sandbox.store, LIN.phoneNumber));
  viewerWindow.call('joinLive', { liveID });

  /** As after a start of the app. */
  function openApp() {
    // After kill there is no scope and the app counts as inactive, which keeps the old run from
    // acting beside the new one. What it stored stays.
    let isRunning = true;
    const clock = hastyClock();
    const getScope = () => (isRunning ? { accountId: getUserId() ?? '', apiBaseUrl: getApiBaseUrl() } : null);
    const reports = createGiftReports({
      clock,
      tasks: createReportTasks(keyValueStore, () => {}),
      diagnose: () => {},
      getScope,
      getToken: () => accessToken,
      isAppActive: () => isRunning,
      inTurn: (work) => work(),
      report: reportTencentGiftProviderResult,
      query: getTencentGiftOrderByIdempotency,
      onSettled: () => {},
    });
    const send = createGiftSending({
      clock,
      activity: { isActive: () => true, subscribe: () => () => {} },
      getScope,
      prepare: prepareTencentLiveGift,
      query: getTencentGiftOrderByIdempotency,
      report: reportTencentGiftProviderResult,
      reports,
      onCharged: () => {},
      onBalanceUnknown: () => {},
    });
    const kill = () => {
      isRunning = false;
    };
    return { reports, send, kill };
  }

  // Plays the part of the SDK: the viewer's window sends the gift into the room, and the host's
  // push counts it.
  async function show() {
    viewerWindow.call('sendGift', { liveID, giftID: 'lantern', count: 1 });
    return 'shown' as const;
  }
  const request = {
    sessionId: room.sessionId,
    giftId: 'lantern',
    tencentGiftId: 'lantern',
    tencentUnitCoins: PRICE,
    quantity: 1 as const,
  };
  const countGifts = async () => {
    await sandbox.advanceClock(1);
    return gifts;
  };
  const hasTasks = () => keyValueStore.keys().some((key) => key.startsWith('tencent-gift'));
  return { sandbox, become, room, openApp, show, request, countGifts, hasTasks };
}

type World = Awaited<ReturnType<typeof openWorld>>;
/**
 * The number shown is also the number of prices that must be missing from the balance in the end.
 */
interface Mishap {
  outcome: GiftOutcome;
  shown: 0 | 1;
  before?: (world: World) => void;
  /** What the SDK does when it is asked to show the gift. */
  show?: (world: World) => Promise<'shown' | 'unknown'>;
  leaves?: 'while it is paid';
}

const MISHAPS: Record<string, Mishap> = {
  'nothing goes wrong': { outcome: 'sent', shown: 1 },
  'the answer to the payment is lost': {
    // The server has made the order, but the sender hears nothing. The first look-up finds it
    // ready, and it is shown without a second payment.
    before: ({ sandbox }) => sandbox.next(PREPARE, { loseAnswer: true }),
    outcome: 'sent',
    shown: 1,
  },
  'the payment never arrives, and the server is down for a while': {
    // Three look-ups fail. The fourth finds no order and pays again under the same key, and the
    // fifth finds that one ready.
    before({ sandbox }) {
      sandbox.next(PREPARE, { status: 503 });
      sandbox.next(LOOK_UP, { status: 503, times: 3 });
    },
    outcome: 'sent',
    shown: 1,
  },
  'nobody answers any more': {
    // Twelve failures use up all look-ups of the sender. The order was paid but never shown, so
    // the coins have to come back once it ends.
    before({ sandbox }) {
      sandbox.next(PREPARE, { loseAnswer: true });
      sandbox.next(LOOK_UP, { status: 503, times: 12 });
    },
    outcome: 'pending',
    shown: 0,
  },
  'the second attempt to pay is refused': {
    // After the refusal the sender looks once more without waiting, in case the first request went
    // through after all. Nothing is found, so the refusal stands.
    before({ sandbox }) {
      sandbox.next(PREPARE, { status: 503 });
      sandbox.next(PREPARE, { status: 409, body: { code: 'GIFT_INACTIVE' } });
    },
    outcome: 'prepareRejected.giftInactive',
    shown: 0,
  },
  'there are too few coins': {
    before: ({ sandbox }) => sandbox.setCoins(LIN.phoneNumber, PRICE - 1),
    outcome: 'insufficientBalance',
    shown: 0,
  },
  'the device is full': { before: fillDevice, outcome: 'notSent', shown: 0 },
  'the viewer leaves while it is paid': { leaves: 'while it is paid', outcome: 'cancelled', shown: 0 },
  'the SDK refuses': {
    // A rejection is a clear failure: it is reported, so the coins return.
    show: () => Promise.reject(new Error('No connection')),
    outcome: 'notSent',
    shown: 0,
  },
  'the SDK shows it, and says nothing': {
    show: async (world) => {
      await world.show();
      return 'unknown';
    },
    outcome: 'syncPending',
    shown: 1,
  },
  'the SDK neither shows it nor says anything': {
    // The sender can't tell this from the case before, hence the same outcome. Only the host's
    // count and the balance differ.
    show: async () => 'unknown',
    outcome: 'syncPending',
    shown: 0,
  },
  'the reports are lost': {
    // The result is noted without waiting for the server, so the outcome is already 'sent'. The
    // task stays until the server can be heard again.
    before({ sandbox }) {
      sandbox.next(REPORT, { loseAnswer: true });
      sandbox.next(LOOK_UP, { status: 503, times: 2 });
    },
    outcome: 'sent',
    shown: 1,
  },
};

test.each(Object.entries(MISHAPS))(
  'paid once when shown, and not at all otherwise: %s',
  async (_, mishap) => {
    const world = await openWorld();
    const { sandbox, request, room, show, countGifts, hasTasks } = world;
    // Has to come before the balance is read, or coins set by the mishap would count as spent.
    mishap.before?.(world);
    const coins = sandbox.coinsOf(LIN.phoneNumber);
    const leaving = new AbortController();
    const { send } = world.openApp();
    const sending = send({
      roomId: room.roomId,
      request: { ...request, idempotencyKey: 'gift-1' },
      show: () => mishap.show?.(world) ?? show(),
      onConfirming: () => {},
      signal: leaving.signal,
    });
    // The request is already on its way. Aborting before send would end it without any payment;
    // here the order is paid first and then given back.
    if (mishap.leaves) leaving.abort();

    expect(await sending).toBe(mishap.outcome);
    // An order that nobody redeems ends by itself.
    await sandbox.advanceClock(61_000);
    // The reports work on after send has returned, and the balance is final only when no task is
    // left.
    await expect.poll(() => hasTasks()).toBe(false);
    // For a shown gift this is one gift and 52 coins, otherwise zero and zero.
    expect([await countGifts(), coins - sandbox.coinsOf(LIN.phoneNumber)]).toEqual([
      mishap.shown,
      mishap.shown * PRICE,
    ]);
  },
);

test.each<[number, string, GiftOutcome]>([
  [409, 'ROOM_NOT_OPEN', 'prepareRejected.sessionInactive'],
  [403, 'SENDER_NOT_ALLOWED', 'forbidden'],
  [409, 'SENDER_MUTED', 'forbidden'],
  [409, 'SENDER_REMOVED', 'forbidden'],
  [409, 'SENDER_BANNED', 'forbidden'],
  [409, 'TENCENT_GIFT_NOT_AVAILABLE', 'prepareRejected.giftUnbound'],
  [400, 'SOMETHING_NEW', 'notSent'],
])('takes %i %s for the last word', async (status, code, outcome) => {
  const { sandbox, request, room, show, openApp } = await openWorld();
  // Repeated 99 times, so that a second attempt would be refused as well and could only be noticed
  // by the count of requests below.
  sandbox.next(PREPARE, { status, body: { code }, times: 99 });
  const sending = openApp().send({
    roomId: room.roomId,
    request: { ...request, idempotencyKey: 'gift-1' },
    show,
    onConfirming: () => {},
    signal: new AbortController().signal,
  });
  expect(await sending).toBe(outcome);
  // The paths of paying, looking up and reporting all contain this word, so one match means that
  // nothing followed the refusal.
  expect(sandbox.requests.filter((asked) => asked.includes('gift'))).toHaveLength(1);
});

test('a restart before the SDK has answered leaves the order to the next run', async () => {
  const { sandbox, request, room, show, openApp, hasTasks } = await openWorld();
  const first = openApp();
  void first.send({
    roomId: room.roomId,
    request: { ...request, idempotencyKey: 'gift-1' },
    async show() {
      await show();
      first.kill();
      // Never settles, so no result is noted. All that the next run has is the task stored before
      // the SDK was asked.
      return new Promise(() => {});
    },
    onConfirming: () => {},
    signal: new AbortController().signal,
  });
  await expect.poll(() => hasTasks()).toBe(true);
  // The new reports share nothing with the first run but the store, and have to settle the order
  // from there.
  openApp().reports.wake();
  await expect.poll(() => hasTasks()).toBe(false);
  // The gift was shown before the restart, so exactly one price stays paid.
  expect(sandbox.coinsOf(LIN.phoneNumber)).toBe(COINS - PRICE);
});

test.each([
  ['isn’t paid yet', { status: 503, delayMs: 50 }],
  ['is paid', { actFirst: true, delayMs: 50 }],
])('whoever signs in while the gift of another %s pays nothing for it', async (_when, mishap) => {
  const { sandbox, become, request, room, show, openApp, countGifts } = await openWorld();
  const phoneOfMei = MEI.phoneNumber as string;
  // Admitted and with coins, the second user could pay. Otherwise an empty ledger would prove
  // nothing.
  room.admitted.add(MEI.id);
  sandbox.setCoins(phoneOfMei, COINS);
  sandbox.next(PREPARE, mishap);
  const sending = openApp().send({
    roomId: room.roomId,
    request: { ...request, idempotencyKey: 'gift-1' },
    show,
    onConfirming: () => {},
    signal: new AbortController().signal,
  });
  // The sign-in has to wait until the request has gone out in the first user's name. The delay of
  // 50 milliseconds leaves room for it before the answer.
  await expect.poll(() => sandbox.requests.join()).toContain('prepare');
  become({ id: MEI.id, phoneNumber: phoneOfMei });

  // In the unpaid case the search stops before its first look-up. In the paid case the order is
  // dropped before it is noted or shown, and no report goes out under the new login.
  expect(await sending).toBe('cancelled');
  expect(sandbox.ledgerOf(phoneOfMei).filter(({ reason }) => reason === 'live_gift')).toEqual([]);
  await sandbox.advanceClock(61_000);
  // The first user's coins are all back once the order has run out.
  expect([await countGifts(), sandbox.coinsOf(LIN.phoneNumber)]).toEqual([0, COINS]);
});
