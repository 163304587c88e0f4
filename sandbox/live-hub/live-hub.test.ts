/*
 * Plays hosts and viewers against a running sandbox and checks what their windows are told. `open`
 * puts a host on air, `visit` lets a viewer in, and both give back a window that gathers fields,
 * events and texts as they are pushed. Time passes only as far as a test advances the clock, so
 * timeouts and whole battles take no waiting. Each test has a sandbox of its own and also fails if
 * that sandbox has noted a fault.
 */
import type { LiveMessages, RelayPushKey } from '@orlavo/shared-types/relay';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { type Actor, actAs } from '../cast/actor';
import { say } from '../cast/speech';
import { MINUTE_MS } from '../clock';
import { reportSdkResult, startRoom } from '../live/hosting';
import { type LiveRoom, liveIdOf } from '../live/room';
import { findLiveRoom } from '../live/rooms';
import { liveGiftOf } from '../live-gifts/catalog';
import { summon } from '../live-summon/orders';
import { MEI } from '../people/friends';
import { personById } from '../people/people';
import type { Person } from '../people/person';
import { CHEN, LIN, NURUL, SOMCHAI } from '../people/seed';
import { membershipsOf, publishedBy } from '../relay/members';
import { type RunningSandbox, startSandbox } from '../server';

let sandbox: RunningSandbox;

beforeEach(async () => {
  sandbox = await startSandbox();
});
afterEach(async () => {
  // A fault inside the sandbox fails the test even when all its own expectations held.
  expect(sandbox.faults).toEqual([]);
  await sandbox.close();
});

/**
 * The people in the seed are constants. The rooms compare people as objects, so the tests must act
 * as the ones that the store holds.
 */
const onRecord = ({ id }: Person) => personById(sandbox.store, id) as Person;

/** Keeps what a window is told: the fields' last values, and the events by their names. */
function windowOf(person: Person) {
  const actor = actAs(sandbox.store, onRecord(person));
  const fields: Record<string, unknown> = {};
  const events: string[] = [];
  const texts: (string | undefined)[] = [];
  actor.onPush((key: RelayPushKey, value) => {
    // A push has either a plain string as its key or an object with a name. Of the strings, only
    // the chat messages are kept.
    if (typeof key === 'string') {
      if (key === 'live.messages')
        texts.push(...(value as LiveMessages).messages.map((one) => one.textContent));
      return;
    }
    // Names that begin with "on" are events. Anything else is merged into the fields, so a push
    // with the score alone leaves the rest of the battle as it was.
    if (key.name.startsWith('on')) events.push(key.name);
    else Object.assign(fields, value);
  });
  const call = (name: string, params: object = {}) => actor.call(name, params);
  // Gives the code of the refusal, or 0 if the call went through, so that a test can compare
  // either with one number.
  const refusal = (name: string, params: object = {}) => {
    try {
      call(name, params);
      return 0;
    } catch (error) {
      return (error as { code: number }).code;
    }
  };
  return { ...actor, call, refusal, fields, events, texts };
}

/**
 * The window is opened before `createLive`, so that it also catches what that call pushes. The
 * record hears that the SDK has started only after the live exists.
 */
function open(host: Person, mediaMode: 'video' | 'voice' = 'video') {
  const record = startRoom(sandbox.store, onRecord(host), {
    idempotencyKey: host.id,
    title: 'Tea',
    category: 'life',
    coverUrl: null,
    mediaMode,
    accessType: 'public',
  });
  const window = windowOf(host);
  const liveID = liveIdOf(record);
  window.call('createLive', {
    liveInfo: {
      liveID,
      seatLayoutTemplateID: mediaMode === 'voice' ? 70 : 600,
      maxSeatCount: mediaMode === 'voice' ? 10 : undefined,
    },
  });
  reportSdkResult(sandbox.store, record, 'started');
  return { ...window, record, liveID };
}

/**
 * Admission comes first, because `joinLive` refuses with 9020 whoever is not on the record's list.
 */
function visit(person: Person, record: LiveRoom) {
  record.admitted.add(person.id);
  const window = windowOf(person);
  window.call('joinLive', { liveID: liveIdOf(record) });
  return window;
}

/**
 * User IDs in the order of the seats, with the empty ones skipped. A host on seat 0 and a guest on
 * seat 3 give a list of two.
 */
const seated = (fields: Record<string, unknown>) =>
  (fields.seatList as { userInfo?: { userID: string } }[]).flatMap(({ userInfo }) => userInfo?.userID ?? []);

test('lets in whom the server has admitted, and outlives a host who is away for a moment', async () => {
  const viewer = windowOf(NURUL);
  // An unknown live gives 9021, and one that exists but has not admitted the viewer gives 9020.
  expect(viewer.refusal('joinLive', { liveID: 'unknown' })).toBe(9021);
  const host = open(LIN);
  const { liveID, record } = host;
  expect(viewer.refusal('joinLive', { liveID })).toBe(9020);
  // This opens a second window for the same person. What follows is read from the first, which
  // hears it too.
  visit(NURUL, record);
  host.call('sendTextMessage', { liveID, text: 'Hello' });
  await sandbox.advanceClock(1);
  expect(viewer.fields).toMatchObject({
    currentLive: { liveID, liveOwner: { userID: LIN.id } },
    canvas: { w: 720 },
  });
  expect([viewer.texts, host.texts, seated(viewer.fields)]).toEqual([['Hello'], ['Hello'], [LIN.id]]);

  host.connection.drop();
  // The host returns after 55 seconds, five before the minute is over.
  await sandbox.advanceClock(MINUTE_MS - 5000);
  const back = windowOf(LIN);
  back.call('joinLive', { liveID });
  await sandbox.advanceClock(MINUTE_MS);
  // By now 115 seconds have passed since the host dropped out. No event means that coming back has
  // called off the end of the live.
  expect(viewer.events).toEqual([]);
  back.connection.drop();
  // This time nobody returns within the minute, so the live ends for the viewer and the record
  // closes.
  await sandbox.advanceClock(MINUTE_MS);
  expect([viewer.events, viewer.fields.currentLive, record.status]).toEqual([
    ['onLiveEnded'],
    null,
    'closed',
  ]);
});

test('the host mutes, removes and ends, and nobody else does', async () => {
  const host = open(LIN);
  const { liveID, record } = host;
  const viewer = visit(NURUL, record);
  // Each is sent by a viewer who is in the room, so 9020 here is about not being the host and not
  // about being outside.
  const commands: [string, object][] = [
    ['disableSendMessage', { userID: LIN.id, isDisable: true }],
    ['kickUserOutOfRoom', { userID: LIN.id }],
    ['closeRemoteMicrophone', { userID: LIN.id }],
    ['lockSeat', { seatIndex: 1 }],
    ['updateLiveInfo', { liveID, liveName: 'Mine' }],
    ['endLive', {}],
  ];
  for (const [name, params] of commands) expect(viewer.refusal(name, { liveID, ...params })).toBe(9020);

  host.call('disableSendMessage', { liveID, userID: NURUL.id, isDisable: true });
  // A muted viewer is still in the room and gets a code of their own, 10,017.
  expect(viewer.refusal('sendTextMessage', { liveID, text: 'Hi' })).toBe(10_017);
  host.call('kickUserOutOfRoom', { liveID, userID: NURUL.id });
  // `visit` had admitted her, so the refusal shows that being removed outweighs the earlier
  // admission.
  expect(viewer.refusal('joinLive', { liveID })).toBe(9020);
  host.call('sendLike', { liveID, count: 3 });
  host.call('endLive');
  await sandbox.advanceClock(1);
  // Having been removed, she hears nothing of the end. She still counts as the one viewer, while
  // the host doesn't count.
  expect([viewer.events, host.fields.currentLive, host.fields.summaryData]).toEqual([
    ['onKickedOutOfLive'],
    null,
    expect.objectContaining({ totalViewers: 1, totalLikesReceived: 3 }),
  ]);
});

test('lets viewers tell of the gifts that they have drawn, and of no others', () => {
  const { record, liveID } = open(CHEN, 'voice');
  const [viewer, other] = [visit(LIN, record), visit(MEI, record)];
  const draw = { drawCount: 1, idempotencyKey: 'draw', sessionId: record.sessionId } as const;
  const { orderId, results } = summon(sandbox.store, onRecord(LIN), record.roomId, draw);
  // The claim is built from what the draw really delivered, so that the first call below is true
  // in every part.
  const effects = results.map(({ delivery: { giftOrderId, gift } }) => ({
    giftOrderId,
    giftId: gift.giftId,
  }));
  // Fields in `message` replace the true ones, which lets each refused call change a single thing:
  // the sender, the order or the gift.
  const tell = (window: typeof viewer, message: object) =>
    window.refusal('sendCustomMessage', {
      liveID,
      businessID: 'orlavo.live-summon',
      data: JSON.stringify({ orderId, effects, ...message }),
    });
  expect(tell(viewer, {})).toBe(0);
  expect(tell(other, {})).toBe(9020);
  expect(tell(viewer, { orderId: 'made-up' })).toBe(9020);
  expect(tell(viewer, { effects: [{ ...effects[0], giftId: 'treasure' }] })).toBe(9020);
});

test('seats a guest by application and by invitation, who may then be heard', async () => {
  const host = open(LIN, 'voice');
  const { liveID } = host;
  const viewer = visit(NURUL, host.record);
  // A function, because the memberships have to be read afresh after each step.
  const mayPublish = () => membershipsOf(sandbox.store, NURUL.id).map(publishedBy);
  viewer.call('channel.join', { channel: liveID });
  // She asks to send both while still in the audience. The request stays on, and what she may
  // really send follows from her seat.
  viewer.call('channel.publish', { channel: liveID, audio: true, video: true });
  viewer.call('applyForSeat', { liveID, seatIndex: 3, timeout: 30 });
  await sandbox.advanceClock(1);
  expect(host.fields.applicants).toMatchObject([{ userID: NURUL.id }]);
  expect(mayPublish()).toMatchObject([{ audio: false }]);
  host.call('acceptApplication', { liveID, userID: NURUL.id });
  await sandbox.advanceClock(1);
  // The seat lets her be heard without her publishing again. In this voice room the video that she
  // asked for stays off.
  expect(mayPublish()).toMatchObject([{ audio: true, video: false }]);
  // She applied for index 3 and sits there, so seats are counted from zero.
  expect((host.fields.seatList as object[])[3]).toMatchObject({ userInfo: { userID: NURUL.id } });

  host.call('closeRemoteMicrophone', { liveID, userID: NURUL.id });
  expect(mayPublish()).toMatchObject([{ audio: false }]);
  host.call('kickUserOutOfSeat', { liveID, userID: NURUL.id });
  host.call('inviteToSeat', { liveID, inviteeID: NURUL.id, timeout: 30 });
  // Exactly the 30 seconds of the invitation, which therefore lapses unanswered. The second one is
  // accepted in time.
  await sandbox.advanceClock(30_000);
  host.call('inviteToSeat', { liveID, inviteeID: NURUL.id, timeout: 30 });
  viewer.call('acceptInvitation', { liveID, inviterID: LIN.id });
  await sandbox.advanceClock(1);
  expect(seated(viewer.fields)).toEqual([LIN.id, NURUL.id]);
  // The whole list in order: the lapsed invitation reaches her as cancelled, and the accepted one
  // adds nothing after its arrival.
  expect(viewer.events).toEqual([
    'onGuestApplicationResponded',
    'onLocalMicrophoneClosedByAdmin',
    'onKickedOffSeat',
    'onHostInvitationReceived',
    'onHostInvitationCancelled',
    'onHostInvitationReceived',
  ]);
  // Her application is missing here because the host sees it in the `applicants` field and gets no
  // event for it.
  expect(host.events).toEqual(['onHostInvitationNoResponse', 'onHostInvitationResponded']);
});

test('two hosts share a stage and battle, and each room sees its own host first', async () => {
  const [lin, chen] = [open(LIN), open(CHEN)];
  const viewer = visit(MEI, chen.record);
  lin.call('requestHostConnection', { liveID: lin.liveID, targetHostLiveID: chen.liveID });
  // The first invitation is still open, so the other host counts as busy, which is code 3. The
  // live ID may be left out, as the host's own room is meant.
  expect(lin.refusal('requestHostConnection', { targetHostLiveID: chen.liveID })).toBe(3);
  chen.call('acceptHostConnection', { liveID: chen.liveID, fromHostLiveID: lin.liveID });
  await sandbox.advanceClock(1);
  // The viewer sits in the second room and sees the same two hosts the other way round.
  expect([seated(lin.fields), seated(viewer.fields)]).toEqual([
    [LIN.id, CHEN.id],
    [CHEN.id, LIN.id],
  ]);

  const { battleInfo } = lin.call('requestBattle', {
    liveID: lin.liveID,
    userIDList: [CHEN.id],
    config: { duration: 180 },
  }) as { battleInfo: { battleID: string } };
  const { battleID } = battleInfo;
  // The only host invited has answered, so the battle starts at once instead of waiting for the
  // timer.
  chen.call('acceptBattle', { liveID: chen.liveID, battleID });
  // Nobody has paid for this one.
  expect(viewer.refusal('sendGift', { liveID: chen.liveID, giftID: 'tea', count: 2 })).toBe(9020);
  // This way the gift is paid for, and it counts for the host whose room the viewer is in.
  sandbox.giveInLive(MEI.phoneNumber ?? '', 'tea', 2);
  await sandbox.advanceClock(1);
  // The price comes from the catalogue that viewers pay by, so the test also holds the two price
  // lists together. If the gift were missing there, NaN would match no score and the test would
  // fail.
  expect(lin.fields).toMatchObject({
    currentBattleInfo: { battleID },
    battleScore: { [LIN.id]: 0, [CHEN.id]: 2 * (liveGiftOf('tea')?.priceCoins ?? Number.NaN) },
  });
  // The 180 seconds of the battle. The viewer's events show nothing of the request, which only
  // hosts hear of.
  await sandbox.advanceClock(180_000);
  expect([lin.fields.currentBattleInfo, viewer.events]).toEqual([
    null,
    ['onBattleStarted', 'onReceiveGift', 'onBattleEnded'],
  ]);
  // Needing no response, this battle is running at once, so the end of one live has to undo both
  // the battle and the link.
  lin.call('requestBattle', { liveID: lin.liveID, userIDList: [CHEN.id], config: { needResponse: false } });
  chen.call('endLive');
  await sandbox.advanceClock(1);
  expect([seated(lin.fields), lin.fields.coHostStatus, lin.fields.currentBattleInfo]).toEqual([
    [LIN.id],
    1,
    null,
  ]);
});

test('a battle begins without a host who never answers, and a linked room takes no guests', async () => {
  const [lin, chen, nurul] = [open(LIN), open(CHEN), open(NURUL)];
  // The second host is asked while the first two are already linked, which makes a group of three.
  for (const { call, liveID } of [chen, nurul]) {
    lin.call('requestHostConnection', { liveID: lin.liveID, targetHostLiveID: liveID });
    call('acceptHostConnection', { liveID, fromHostLiveID: lin.liveID });
  }
  const userIDList = [CHEN.id, NURUL.id];
  const { battleInfo } = lin.call('requestBattle', { liveID: lin.liveID, userIDList, timeout: 30 }) as {
    battleInfo: { battleID: string };
  };
  // One of two has answered, so the battle still waits for the other.
  chen.call('acceptBattle', { liveID: chen.liveID, battleID: battleInfo.battleID });
  // The timer runs out with two rooms in the battle, enough to start. The silent host is told of
  // the timeout and is not among its users.
  await sandbox.advanceClock(30_000);
  expect(lin.fields.battleUsers).toMatchObject([{ userID: LIN.id }, { userID: CHEN.id }]);
  expect(nurul.events).toContain('onBattleRequestTimeout');

  const viewer = visit(SOMCHAI, lin.record);
  // Guests are refused while the room is linked, here with 100,006.
  expect(viewer.refusal('applyForSeat', { liveID: lin.liveID })).toBe(100_006);
});

test('a seeded host is on air when the first viewer comes, and their words are transcribed', async () => {
  const record = findLiveRoom(sandbox.store, 'moonlight-tarot') as LiveRoom;
  // Nobody calls `open` here: the seeded host has to be on their seat already, with the camera on.
  const viewer = visit(NURUL, record);
  await sandbox.advanceClock(1);
  expect(viewer.fields).toMatchObject({
    seatList: [{ userInfo: { userID: record.host.id, cameraStatus: 1 } }],
  });

  const host: Actor = actAs(sandbox.store, record.host);
  const heard: object[] = [];
  // Captions come under a plain string key that `windowOf` passes over, so this test listens for
  // itself.
  host.onPush((key, value) => key === 'live.caption.events' && heard.push(value as object));
  host.call('live.startTranscriber', {
    robotId: 'r',
    sourceLanguage: 'en',
    userIds: [record.host.id],
    translationLanguages: ['th'],
    ownership: { roomId: liveIdOf(record), nativeGeneration: 'g' },
  });
  say(sandbox.store, record.host, { text: 'The moon', translations: { th: 'พระจันทร์' } });
  // Time for the sentence to come through, first unfinished and then complete with its
  // translation.
  await sandbox.advanceClock(1000);
  host.call('live.stopTranscriber', { robotId: 'r' });
  await sandbox.advanceClock(1);
  // The order matters: one sentence gives an unfinished caption and then a completed one, between
  // the start and the stop. The generation handed over at the start comes back with the stop.
  expect(heard).toMatchObject([
    { type: 'started', eventSequence: 1 },
    { isCompleted: false },
    { sourceText: 'The moon', translationTexts: { th: 'พระจันทร์' }, isCompleted: true },
    { type: 'stopped', nativeGeneration: 'g' },
  ]);
});
