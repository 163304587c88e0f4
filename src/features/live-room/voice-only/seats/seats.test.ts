/*
 * Plays the guest's seat, the host's seats, the offer reader and the slot layout against a faked
 * native bridge and a faked clock. SDK calls, spoken texts and openings of the microphone land in
 * one shared list, `told`, so a test can compare what happened and in which order. Events are fed
 * in by calling the handlers directly, and `pass` then moves the clock and lets pending promises
 * settle. The list, the refusals, the session and the clock start afresh before each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import { learnServerTime } from '@/core/time/server-time';
import { createHostSeats } from './create-host-seats';
import { createOwnSeat } from './create-own-seat';
import { readSeatOffer, SEAT_OFFER_BUSINESS_ID } from './seat-offer';
import { findSpeaker, layOutSeats } from './seat-slots';

// Vitest lifts this call above the imports, so the modules imported at the top already get the
// fake bridge.
vi.mock('@/platform/live-bridge', () => import('@/features/live-kit/testing/native'));

const ROOM = 'room-1';
const host = { userID: 'su', userName: 'Su Qing' };
const lin = { userID: 'lin', userName: 'Lin Yue' };

let told: string[];
let lastMessage: object;
/** What the SDK refuses. */
let refused: string[];
let session: { liveID: string; ownerUserID: string; userID: string };

beforeEach(() => {
  // `Date.now()` starts at the very moment that `offer.sentAt` names further down, so the offers
  // there are judged as if just sent.
  vi.useFakeTimers({ now: 1_000_000 });
  told = [];
  refused = [];
  session = { liveID: ROOM, ownerUserID: 'su', userID: 'lin' };
});
afterEach(() => void vi.useRealTimers());

const ports = () => ({
  clock: systemClock,
  liveID: ROOM,
  // Read anew at each call, so a test that changes `session.userID` after a store was made still
  // reaches that store.
  getSession: () => session,
  call: async (api: string, params?: object) => {
    told.push(api);
    // Keeps the host's message as a receiver would see it, with its sender, so that one test can
    // carry it from the host's phone to the guest's.
    if (api === 'sendCustomMessage') lastMessage = { ...params, sender: host };
    // A refused call is still listed in `told`. `refused` is read at the time of the call, so a
    // test may fill it halfway through.
    return { success: !refused.includes(api) } as never;
  },
  tell: (text: string) => void told.push(`tell ${text}`),
});
/**
 * The async variant also runs promise callbacks, so `pass(0)` settles what is pending without
 * moving the clock.
 */
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const tellings = () => told.filter((one) => one.startsWith('tell'));

function openOwnSeat({ permit = async () => true, hasMicrophone = true, call = ports().call } = {}) {
  const own = createOwnSeat({
    ...ports(),
    call,
    permit,
    openMicrophone: async (isWanted) => {
      // The entry 'microphone' means that the seat still wanted it when the device was about to
      // open. Without that entry, nothing was opened.
      if (isWanted()) told.push('microphone');
      return hasMicrophone;
    },
  });
  own.open();
  return own;
}

test('a viewer asks for a seat, waits for it, and is heard once they sit there', async () => {
  const own = openOwnSeat();
  // Both requests start before either has an answer, and `told` shows a single 'applyForSeat': the
  // second is dropped while the first is under way.
  await Promise.all([own.apply(3), own.apply(4)]);
  await pass(20_000);
  own.onGuestApplicationResponded(JSON.stringify({ liveID: ROOM, isAccept: true }));
  // 20 s before the answer and 29 s after it make 49 s, longer than either wait of 30 s. No
  // timeout is told, so the acceptance has begun a wait of its own.
  await pass(29_000);
  own.noticeSeat(lin);
  // Outlasts any timer left over from the request, which would otherwise add a timeout to `told`.
  await pass(30_000);
  expect(told).toEqual(['applyForSeat', 'microphone', 'unmuteMicrophone']);
  expect(own.store.getState().phase.name).toBe('talking');
});

test.each([
  ['nobody answers', false, 'tell applicationTimeout'],
  ['the seat never comes', true, 'tell joiningTimeout'],
])('a request ends when %s', async (_case, isAccepted, expected) => {
  const own = openOwnSeat();
  await own.apply();
  if (isAccepted) own.onGuestApplicationResponded({ isAccept: true });
  await pass(30_000);
  // Comes after the request has ended, so this seat counts as one that nobody asked for, and the
  // microphone stays shut.
  own.noticeSeat(lin);
  await pass(0);
  expect(told).toEqual(['applyForSeat', expected]);
});

test('a seat that nobody has asked for stays silent until the viewer wants to be heard', async () => {
  const own = openOwnSeat();
  own.noticeSeat(lin);
  await pass(0);
  expect(told).toEqual([]);
  await own.toggleMicrophone();
  expect(told).toEqual(['microphone', 'unmuteMicrophone']);
});

test('a microphone that fails is told once, and tried again only by its user', async () => {
  const own = openOwnSeat({ hasMicrophone: false });
  await own.apply();
  own.noticeSeat(lin);
  await pass(0);
  // Somebody else's seat has changed, and all of them are read anew.
  own.noticeSeat({ ...lin });
  await pass(0);
  expect(told).toEqual(['applyForSeat', 'microphone', 'tell microphoneFailed']);
  // The user's own attempt fails aloud a second time, while the fresh copy of the same seat after
  // it adds nothing.
  await own.toggleMicrophone();
  own.noticeSeat({ ...lin });
  await pass(0);
  expect(tellings()).toEqual(['tell microphoneFailed', 'tell microphoneFailed']);
});

test.each([
  ['the owner', host, true],
  ['anybody else', { userID: 'ravi' }, false],
])('an invitation counts from %s', (_case, hostUser, isInvited) => {
  const own = openOwnSeat();
  own.onHostInvitationReceived({ liveID: ROOM, hostUser });
  expect(own.invitation.getState().invitation !== null).toBe(isInvited);
});

test('an invitation that the SDK does not take stands until its deadline', async () => {
  const own = openOwnSeat();
  own.onHostInvitationReceived({ hostUser: host });
  refused = ['acceptInvitation'];
  await own.acceptInvitation();
  expect(own.store.getState().phase.name).toBe('listening');
  expect(own.invitation.getState().invitation?.hostID).toBe('su');
  // No time has passed since the invitation came, so 30 s reach its deadline exactly. The failed
  // attempt to accept has neither removed nor prolonged it.
  await pass(30_000);
  expect(tellings()).toEqual(['tell seatActionFailed', 'tell invitationExpired']);
});

test('whoever sits by then has accepted, even if the SDK says otherwise', async () => {
  const own = openOwnSeat({
    async call(api) {
      // The seat arrives while the call is still running. It outweighs the `success: false` that
      // follows, so no failure is told and the invitation is gone.
      if (api === 'acceptInvitation') own.noticeSeat(lin);
      return { success: api !== 'acceptInvitation' } as never;
    },
  });
  own.onHostInvitationReceived({ hostUser: host });
  await own.acceptInvitation();
  expect([own.store.getState().phase.name, own.invitation.getState().invitation]).toEqual(['talking', null]);
  expect(tellings()).toEqual([]);
});

test('who is muted loses seat, request and microphone, and hears of it once', async () => {
  const own = openOwnSeat();
  await own.apply();
  own.noticeSeat(lin);
  await pass(0);
  // Drops what applying and sitting down have listed, so that the comparison begins with the
  // muting.
  told = [];
  own.noticeMuted(true);
  own.onKickedOffSeat({});
  own.noticeSeat(null);
  await own.apply();
  own.onHostInvitationReceived({ hostUser: host });
  await pass(60_000);
  // The seat is lost in three ways, by muting, by the kick and by being seen empty, yet one text
  // is told. The later `apply` adds no 'applyForSeat', and the later invitation is turned down
  // without a word.
  expect(told).toEqual([
    'closeLocalMicrophone',
    'tell removedFromSeat',
    'leaveSeat',
    'closeLocalMicrophone',
    'rejectInvitation',
  ]);
});

test('what ends after the viewer was taken down changes nothing', async () => {
  // Replaced by the promise's `resolve` once `permit` runs, which lets the test grant the
  // permission after the seat is already lost.
  let allow = (_isAllowed: boolean) => {};
  const own = openOwnSeat({ permit: () => new Promise((resolve) => (allow = resolve)) });
  own.noticeSeat(lin);
  void own.toggleMicrophone();
  own.onKickedOffSeat({});
  allow(true);
  await pass(0);
  expect(told).toEqual(['closeLocalMicrophone', 'tell removedFromSeat']);
  expect(own.store.getState().isBusy).toBe(false);
});

test('who is taken down hears of it, also when the seat is seen to be empty first', () => {
  const own = openOwnSeat();
  // Each round has two kicks and one text: the first kick speaks though the seat is already empty,
  // the second is a repeat. The second round shows that a new seat makes the next removal worth
  // telling again.
  for (const _time of ['first', 'second']) {
    own.noticeSeat(lin);
    own.noticeSeat(null);
    own.onKickedOffSeat({});
    own.onKickedOffSeat({});
  }
  expect(tellings()).toEqual(['tell removedFromSeat', 'tell removedFromSeat']);
});

function openHostSeats(seated: (typeof lin)[] = []) {
  // Turns the shared session into the host's. The seated get indexes from 1, because slot 0
  // belongs to the owner.
  session.userID = 'su';
  const room = {
    slots: layOutSeats(
      seated.map((userInfo, index) => ({ index: index + 1, userInfo })),
      10,
      host,
    ),
    applicants: [],
    invitees: [],
  };
  // Hands out the same `room` object each time, so a test can replace `room.slots` and the store
  // judges by the new ones.
  const seats = createHostSeats({ ...ports(), getRoom: () => room });
  seats.open();
  return { seats, room };
}

test('a host invites to the first seat that is kept for nobody, and takes it back when nobody answers', async () => {
  const { seats } = openHostSeats();
  await seats.invite(lin, -1);
  // Inviting the same person again sends nothing and keeps no second seat: lin holds seat 1, and
  // mei gets seat 2.
  await seats.invite(lin, -1);
  await seats.invite({ userID: 'mei' }, -1);
  expect(seats.store.getState().reservations.map(({ seatIndex }) => seatIndex)).toEqual([1, 2]);
  seats.onHostInvitationResponded({ guestUser: { userID: 'mei' }, isAccept: true });
  // Only lin's invitation is still unanswered after the half minute, so one expiry is told, while
  // both reservations are gone.
  await pass(30_000);
  expect(told).toEqual([
    ...['sendCustomMessage', 'inviteToSeat', 'sendCustomMessage', 'inviteToSeat'],
    'tell outgoingInvitationExpired',
  ]);
  expect(seats.store.getState().reservations).toEqual([]);
});

test('who is muted while their invitation goes out is not invited', async () => {
  const { seats } = openHostSeats();
  // Not awaited, so the muting falls between the message that is already out and the
  // 'inviteToSeat' that would follow it.
  const inviting = seats.invite(lin, -1);
  await seats.clearMuted('lin');
  await inviting;
  expect(told).toEqual(['sendCustomMessage']);
});

test('muting a speaker fails while they keep their seat', async () => {
  const { seats, room } = openHostSeats([lin]);
  refused = ['kickUserOutOfSeat'];
  await expect(seats.clearMuted('lin')).rejects.toThrow();
  // The SDK still refuses the kick, but the room now shows the seat empty, and that is what
  // decides.
  room.slots = layOutSeats([], 10, host);
  await seats.clearMuted('lin');
});

const offer = {
  v: 1,
  liveID: ROOM,
  invitationID: 'su:1:1',
  inviteeID: 'lin',
  seatIndex: 3,
  sentAt: 1_000_000,
  expiresAt: 1_030_000,
};

// The limits are tried from both sides: a clock 5,000 ms ahead passes and 5,001 does not, a life
// of 30,000 ms passes and 31,000 does not. With ten seats, index 10 is one past the last.
test.each([
  ['as it is sent', {}, 'su', true],
  ['from a clock that goes ahead', { sentAt: 1_005_000, expiresAt: 1_035_000 }, 'su', true],
  ['from a clock far ahead', { sentAt: 1_005_001, expiresAt: 1_035_001 }, 'su', false],
  ['from somebody else', {}, 'ravi', false],
  ['for somebody else', { inviteeID: 'mei' }, 'su', false],
  ['to a seat that is not there', { seatIndex: 10 }, 'su', false],
  ['that lasts too long', { expiresAt: 1_031_000 }, 'su', false],
])('reads an offer %s', (_case, change, userID, isRead) => {
  // Encoded twice, so the reader has to unwrap a JSON string that itself holds JSON.
  const data = JSON.stringify(JSON.stringify({ ...offer, ...change }));
  const message = { businessID: SEAT_OFFER_BUSINESS_ID, sender: { userID }, data };
  const receiver = { liveID: ROOM, ownerID: 'su', userID: 'lin', seatCount: 10 };
  expect(readSeatOffer(message, receiver) !== null).toBe(isRead);
});

test.each([
  ['ten minutes fast', 600_000, 0],
  ['ten minutes slow', -600_000, 0],
  ['right, and the guest’s is an hour fast', 0, 3_600_000],
])(
  'keeps the offered seat for its half minute when the host’s clock is %s',
  async (_case, hostAhead, guestAhead) => {
    const server = Date.parse('2026-03-01T20:00:00Z');
    // Plays switching to another phone: its clock is off by `ahead`, and it then learns the true
    // time. The server's moment is a whole second, so the UTC text, which has no milliseconds,
    // loses nothing.
    function pickUp(ahead: number) {
      vi.setSystemTime(server + ahead);
      learnServerTime(new Date(server).toUTCString());
    }
    pickUp(hostAhead);
    const { seats } = openHostSeats();
    await seats.invite(lin, 4);

    pickUp(guestAhead);
    session.userID = 'lin';
    const own = openOwnSeat();
    const received = readSeatOffer(lastMessage, {
      liveID: ROOM,
      ownerID: 'su',
      userID: 'lin',
      seatCount: 10,
    });
    if (received) own.noticeOffer(received);
    // This event names no seat, so the index 4 can only come from the offer noticed just before.
    // `until` is counted on the guest's own clock: an hour fast, it reads 21:00:30 for an offer
    // made at 20:00:00.
    own.onHostInvitationReceived({ inviter: host });
    expect(own.invitation.getState().invitation).toMatchObject({ seatIndex: 4, until: Date.now() + 30_000 });
    // Teaches a server time equal to the device's, since `beforeEach` does not reset what was
    // learnt here.
    learnServerTime(new Date().toUTCString());
  },
);

test('the stage shows who speaks loudest, on whatever seat, and in silence the first', () => {
  // One listed seat still gives ten slots, with the owner put into the first.
  const slots = layOutSeats([{ index: 9, userInfo: lin }], 10, host);
  expect([slots.length, slots[0]?.user]).toEqual([10, host]);
  expect(findSpeaker(slots, new Map([['lin', 12]]))).toBe(lin);
  expect(findSpeaker(slots, null)).toBe(host);
});
