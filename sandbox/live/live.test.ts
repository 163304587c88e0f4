/*
 * Runs a whole sandbox for each test and speaks to it as the app would, over HTTP and through the
 * relay's calls and pushes. Time is moved by hand with advanceClock, so deadlines, leases and
 * months pass without waiting. Where a test needs an event from the provider's side, it calls the
 * domain functions on the sandbox's store directly. Most checks match only part of an answer, so
 * further fields don't break them.
 */
import {
  type LiveRoomRankingResponse,
  type LiveRoomStartIntentResponse,
  parseLiveRoomViolationAlert,
} from '@orlavo/shared-types/live-streaming';
import type { LiveMessage, LiveMessages } from '@orlavo/shared-types/relay';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { actAs } from '../cast/actor';
import { MINUTE_MS } from '../clock';
import { MEI } from '../people/friends';
import { MALI } from '../people/masters';
import { personById } from '../people/people';
import { CHEN, LIN } from '../people/seed';
import { membershipsOf, publishedBy } from '../relay/members';
import { type RunningSandbox, startSandbox } from '../server';
import { addSupport } from './boards/support';
import { reportSdkResult } from './hosting';
import { battleBegan, battleIsOver } from './pk';
import { liveIdOf } from './room';
import { findLiveRoom } from './rooms';
import { PRIVATE_ROOM_PASSWORD } from './seed';
import { viewersHere } from './viewing/audience';

const KEY = 'start-1';
const INTENT = {
  title: 'Night owls',
  category: 'chill',
  coverUrl: null,
  mediaMode: 'video',
  accessType: 'public',
};
const PRIVATE = { ...INTENT, accessType: 'private', password: '123456' };
const REQUEST_ID = '4f3c1f0e-9a4e-4c77-8a51-0d5d3f6f2b11';
/**
 * Seeded people fit this shape; the phone number is what signs them in.
 */
type Who = { phoneNumber: string | null };

let sandbox: RunningSandbox;
/**
 * Keyed by the person object itself, so pass the same constant each time to stay in one sign-in.
 */
let tokens: Map<Who, string>;

// 15:59 UTC is 23:59 in Shanghai on the last day of a month. One minute more turns the month over
// there, which the test of the likes depends on.
beforeEach(async () => {
  sandbox = await startSandbox({ startsAt: '2026-03-31T15:59:00Z' });
  tokens = new Map();
});
// A test also fails when the sandbox has recorded a fault, even if its own expectations held.
afterEach(async () => {
  expect(sandbox.faults).toEqual([]);
  await sandbox.close();
});

/**
 * A body makes the request a POST, and its absence a GET. Refusals aren't thrown: they come back
 * as an object with a code, which the tests match like any other answer.
 */
async function ask<Answer = Record<string, unknown>>(who: Who, path: string, body?: object) {
  const token = tokens.get(who) ?? sandbox.signIn(who.phoneNumber ?? '').accessToken;
  tokens.set(who, token);
  const answer = await fetch(`${sandbox.url}/api/live-streaming/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { authorization: `Bearer ${token}` },
    body: body && JSON.stringify(body),
  });
  return { http: answer.status, ...((await answer.json()) as Answer) };
}

const start = (who: Who, intent: object = INTENT, idempotencyKey = KEY) =>
  ask<LiveRoomStartIntentResponse>(who, 'start-intents', { ...intent, idempotencyKey });

const confirm = (
  who: Who,
  { roomId, sessionId, operationId }: LiveRoomStartIntentResponse,
  sdkResult: string,
) => ask(who, `rooms/${roomId}/start-confirmation`, { sessionId, operationId, sdkResult });

/**
 * Both steps are needed, since a room that is only started stays in "preparing".
 */
async function goLive(who: Who, intent: object = INTENT) {
  const started = await start(who, intent);
  await confirm(who, started, 'started');
  return started;
}

test('starts one room for a key, and lets it go when the SDK never began', async () => {
  const first = await start(CHEN, PRIVATE);
  const { password, ...withoutPassword } = PRIVATE;
  // The same key without the password still finds the first room, because the password isn't part
  // of the compared terms.
  expect(await start(CHEN, withoutPassword)).toMatchObject({ roomId: first.roomId, status: 'preparing' });
  expect(await start(CHEN, { ...PRIVATE, title: 'Else' })).toMatchObject({
    code: 'LIVE_ROOM_IDEMPOTENCY_CONFLICT',
  });
  // A new key is a new start, and the room that is still preparing already counts as the host's
  // active one.
  expect(await start(CHEN, PRIVATE, 'start-2')).toMatchObject({ code: 'LIVE_ROOM_ACTIVE_SESSION_EXISTS' });

  expect(await confirm(CHEN, first, 'unknown')).toMatchObject({ status: 'preparing' });
  // The start deadline falls within this minute. "unknown" didn't extend it, so the timer fails
  // the room, and the "started" that follows comes too late to change that.
  await sandbox.advanceClock(MINUTE_MS);
  expect(await confirm(CHEN, first, 'started')).toMatchObject({
    status: 'failed',
    operationStatus: 'failed',
  });
  // Being asked for a password proves that the failed room no longer blocks its host, as that
  // check comes first. The key start-2 is still free, because its earlier attempt was refused
  // before anything was stored.
  expect(await start(CHEN, withoutPassword, 'start-2')).toMatchObject({
    code: 'LIVE_ROOM_PASSWORD_REQUIRED',
  });
  expect(await start(CHEN, PRIVATE, 'start-3')).toMatchObject({ status: 'preparing' });
});

test('ends a room whose host is silent, and tells viewers of a new session from the old', async () => {
  const { roomId, sessionId, operationId } = await goLive(CHEN);
  const beat = (who: Who) => ask(who, `rooms/${roomId}/heartbeat`, { sessionId });
  const enter = () => ask(LIN, `rooms/${roomId}/admissions`, { sessionId });
  // The array awaits its items one by one, so the host's heartbeat, the stranger's and the
  // admission happen in this order.
  expect([await beat(CHEN), await beat(LIN), await enter()]).toMatchObject([
    { status: 'live' },
    { code: 'LIVE_ROOM_NOT_HOST' },
    { role: 'audience', binding: { providerUserId: CHEN.id } },
  ]);
  // Makes the last heartbeat look old; the 5000 ms that follow are one interval of the heartbeat
  // watch, so a look surely falls within them.
  sandbox.ageLive(roomId);
  await sandbox.advanceClock(5000);
  expect([await beat(CHEN), await enter()]).toMatchObject([
    { status: 'closed', leaseExpiresAt: null },
    { code: 'LIVE_ROOM_NOT_JOINABLE' },
  ]);
  // The start operation can still be found after the end, and keeps its kind while the status
  // moves on.
  expect(await ask(CHEN, `operations/${operationId}`)).toMatchObject({ kind: 'start', status: 'closed' });
  // The viewer still sends the old sessionId. The refusal changes from "not joinable" to "session
  // stale", which tells the app that there is a new session to fetch.
  sandbox.restartLive(roomId);
  expect(await enter()).toMatchObject({ code: 'LIVE_ROOM_SESSION_STALE' });
});

test('asks for the password at every door of a private room, and lets in nobody who is blocked', async () => {
  const sessionId = 'twelve-palaces-1';
  const doors = ['admissions', 'audience-display', 'captions'];
  // Knocks at the three doors at once and collects the codes. An accepted request has no code, so
  // a set holding only undefined means that each door let the viewer in.
  const enter = (password?: string) =>
    Promise.all(
      doors.map(
        async (door) => (await ask(LIN, `rooms/twelve-palaces/${door}`, { sessionId, password })).code,
      ),
    );
  expect(new Set(await enter())).toEqual(new Set(['LIVE_ROOM_PASSWORD_REQUIRED']));
  expect(new Set(await enter('000000'))).toEqual(new Set(['LIVE_ROOM_PASSWORD_INVALID']));
  expect(new Set(await enter(PRIVATE_ROOM_PASSWORD))).toEqual(new Set([undefined]));
  // Each round is three requests, so these two add six wrong tries to the three made before. After
  // them even the right password is refused.
  await enter('000001');
  await enter('000002');
  expect(new Set(await enter(PRIVATE_ROOM_PASSWORD))).toEqual(new Set(['LIVE_ROOM_ACCESS_DENIED']));

  const own = await goLive(CHEN, PRIVATE);
  const names = { sessionId: own.sessionId };
  // The host sends no password and is let in to the private room all the same.
  expect(await ask(CHEN, `rooms/${own.roomId}/admissions`, names)).toMatchObject({ role: 'host' });
  const command = { ...names, targetUserId: LIN.id, idempotencyKey: KEY };
  expect(await ask(CHEN, `rooms/${own.roomId}/management/blacklist/block`, command)).toMatchObject({
    blocked: true,
  });
  // The password is right this time, so the refusal can only come from the block, as the reason
  // code confirms.
  expect(
    await ask(LIN, `rooms/${own.roomId}/admissions`, { ...names, password: PRIVATE.password }),
  ).toMatchObject({
    code: 'LIVE_ROOM_ACCESS_DENIED',
    reasonCode: 'VOICE_ROOM_HOST_BLOCKED_REQUESTER',
  });
  // A private room is listed even for a viewer who has used up the tries for its password. The
  // other room is on air too, and is left out because its host has blocked the viewer.
  const { items } = await ask<{ items: { roomId: string }[] }>(LIN, 'discovery');
  expect(items.map(({ roomId }) => roomId)).toContain('twelve-palaces');
  expect(items.map(({ roomId }) => roomId)).not.toContain(own.roomId);
});

test('counts a batch of likes once, and turns its month over at midnight in Shanghai', async () => {
  const { roomId, sessionId } = await goLive(CHEN);
  const like = () => ask(LIN, `rooms/${roomId}/likes`, { sessionId, batchId: 'b', count: 30 });
  // Both requests carry the same batchId and run together, so the boards below must show 30 and
  // not 60.
  await Promise.all([like(), like()]);
  // The kind may bring its own query, as "charm?period=this_month" does; the session is then
  // joined with "&" instead of "?".
  const board = (kind: string) =>
    ask<LiveRoomRankingResponse>(
      LIN,
      `rooms/${roomId}/rankings/${kind}${kind.includes('?') ? '&' : '?'}sessionId=${sessionId}`,
    );
  // Gives the month together with the value, so a board that is empty for the wrong month can't
  // pass. Not each scope has a month, hence the check with "in".
  const charmOfChen = async (period: string) => {
    const { items, scope } = await board(`charm?period=${period}`);
    return ['month' in scope && scope.month, items.find(({ userId }) => userId === CHEN.id)?.value];
  };
  expect(await board('contribution')).toMatchObject({
    self: { rank: 1, value: 30 },
    items: [{ userId: LIN.id }],
  });
  expect(await charmOfChen('this_month')).toEqual(['2026-03', 30]);
  // From 23:59 to midnight in Shanghai: the 30 likes move from this month's board to last month's,
  // and the new month begins at 0.
  await sandbox.advanceClock(MINUTE_MS);
  expect(await charmOfChen('this_month')).toEqual(['2026-04', 0]);
  expect(await charmOfChen('last_month')).toEqual(['2026-03', 30]);
  // A day later the contribution board has dropped the likes, while the fans board still counts
  // them.
  await sandbox.advanceClock(24 * 60 * MINUTE_MS);
  expect(await board('contribution')).toMatchObject({ self: { rank: null, value: 0 }, items: [] });
  expect(await board('fans')).toMatchObject({ self: { rank: 1, value: 30 } });
});

test('follows a battle from the question to the result', async () => {
  const { roomId } = await goLive(CHEN);
  const { store } = sandbox;
  const rival = 'moonlight-tarot';
  // With the default key a call repeats the same request; the third call passes another key to
  // make a new one.
  const intend = (participantRoomIds: string[], idempotencyKey = REQUEST_ID) =>
    ask(CHEN, `rooms/${roomId}/pk-intents`, { idempotencyKey, participantRoomIds, durationSeconds: 180 });
  expect(await intend(['twelve-palaces'])).toMatchObject({ code: 'PK_NOT_ELIGIBLE' });
  const asked = await intend([rival]);
  // Equal in full, so the repeat returns the same pkSessionId instead of asking the rival twice.
  expect(await intend([rival])).toEqual(asked);
  expect(await intend([rival], '9a4e1f0e-4f3c-4c77-8a51-0d5d3f6f2b11')).toMatchObject({
    code: 'PK_ROOM_BUSY',
  });

  // The fallback to an empty list drops a room that isn't found and leaves the type free of
  // undefined. The host's room comes first.
  const rooms = [roomId, rival].flatMap((id) => findLiveRoom(store, id) ?? []);
  // Ties the provider's battle ID to the PK session before the battle begins under that ID.
  await ask(CHEN, `pk/${asked.pkSessionId}/provider-observations`, { battleId: 'battle' });
  battleBegan(store, 'battle', rooms.map(liveIdOf));
  const mei = personById(store, MEI.id);
  // The gift must fall between the beginning and the end of the battle to count towards its score.
  if (rooms[0] && mei) addSupport(store, rooms[0], mei, { coins: 52 });
  battleIsOver(store, 'battle');
  // Asked through the rival's room, yet the challenger is still the first participant: 52 against
  // 0.
  expect(await ask(LIN, `rooms/${rival}/pk`)).toMatchObject({
    pk: { status: 'completed', participants: [{ score: 52 }, { score: 0 }] },
  });
  expect(await ask(LIN, `rooms/${roomId}/pk-contributions?battleId=battle`)).toMatchObject({
    participants: [{ contributors: [{ nickname: MEI.name, giftCoins: 52 }] }, { contributors: [] }],
  });
});

test('pays for the time in which one playback went on, and once for a repeated heartbeat', async () => {
  const path = 'rooms/moonlight-tarot/engagement';
  const sessionId = 'moonlight-tarot-1';
  const enter = () => ask(LIN, `${path}/enter`, { sessionId, requestId: REQUEST_ID });
  const { leaseId, entryPoints } = await enter();
  // Entering again with the same requestId gives the same lease, and the points for entering stay
  // at 1.
  expect([entryPoints, (await enter()).leaseId]).toEqual([1, leaseId]);
  // Gives the refusal code, or the status, the accepted whole seconds and the points. Rounding
  // down keeps stray milliseconds out of the comparison.
  const beat = async (sequence: number, mediaEpoch = 'first-playback-1') => {
    const playing = { mediaEpoch, playbackState: 'playing', isForeground: true };
    const { status, acceptedMs, watchPoints, code } = await ask(LIN, `${path}/heartbeat`, {
      ...playing,
      sessionId,
      leaseId,
      sequence,
    });
    return code ?? [status, Math.floor(Number(acceptedMs) / 1000), watchPoints];
  };
  const beatAfter = async (ms: number, ...args: Parameters<typeof beat>) => {
    await sandbox.advanceClock(ms);
    return beat(...args);
  };
  // The first heartbeat only sets the starting point, so it is worth no time.
  expect(await beat(1)).toEqual(['accepted', 0, 0]);
  expect(await beatAfter(20_000, 2)).toEqual(['accepted', 20, 0]);
  // 45 seconds have passed but only 30 are accepted. That makes 20 + 30 = 50 seconds and no point
  // yet; the next 20 bring the sum to 70 and earn the first.
  expect(await beatAfter(45_000, 3)).toEqual(['accepted', 30, 0]);
  expect(await beatAfter(20_000, 4)).toEqual(['accepted', 20, 1]);
  // Sequence 4 again, 20 seconds later: the earlier answer is repeated and no time is added.
  expect(await beatAfter(20_000, 4)).toEqual(['accepted', 20, 1]);
  // The epoch is refused without a number at its end. The refused heartbeat doesn't use up
  // sequence 5, which the next one sends again.
  expect(await beatAfter(0, 5, 'second-playback')).toBe('INVALID_REQUEST');
  // A new playback starts counting from nothing, even under the same lease.
  expect(await beatAfter(0, 5, 'second-playback-2')).toEqual(['reset', 0, 0]);
  // A gap of 45 seconds was still accepted above; after a whole minute the lease has lapsed.
  expect(await beatAfter(MINUTE_MS, 6)).toBe('LIVE_ENGAGEMENT_LEASE_STALE');
});

test('viewers write in the language in which the newcomer reads', async () => {
  const { accessToken } = sandbox.signIn(LIN.phoneNumber);
  // Sent with fetch directly, because ask has no way to set the language, here Khmer.
  const headers = { authorization: `Bearer ${accessToken}`, 'accept-language': 'km' };
  const body = JSON.stringify({ sessionId: 'moonlight-tarot-1' });
  const path = '/api/live-streaming/rooms/moonlight-tarot/admissions';
  await fetch(sandbox.url + path, { method: 'POST', headers, body });
  const lin = actAs(sandbox.store, personById(sandbox.store, LIN.id) ?? LIN);
  const texts: string[] = [];
  // Listening starts before the viewer joins and the cast is set going, so no early message is
  // missed.
  lin.onPush((key, value) => {
    if (key === 'live.messages')
      texts.push(...(value as LiveMessages).messages.flatMap(({ textContent }) => textContent ?? []));
  });
  lin.call('joinLive', { liveID: 'live-moonlight-tarot-1' });
  sandbox.cast({ lively: true });
  await sandbox.advanceClock(MINUTE_MS);
  // Without this, a silent room would pass the next check, which holds for an empty list.
  expect(texts.length).toBeGreaterThan(2);
  // One Khmer letter is enough, so names and emoji in other scripts may stand beside it.
  expect(texts.filter((text) => !/\p{Script=Khmer}/u.test(text))).toEqual([]);
});

test('the cast keep a host company, come up when they are asked, and answer', async () => {
  const { store } = sandbox;
  const chen = actAs(store, personById(store, CHEN.id) ?? CHEN);
  const messages: LiveMessage[] = [];
  chen.onPush((key, value) => {
    if (key === 'live.messages') messages.push(...(value as LiveMessages).messages);
  });
  const { roomId, sessionId, binding } = await start(CHEN);
  const liveID = binding.providerRoomId;
  // The host opens the live at the provider under the ID from the binding before the start is
  // reported as successful.
  chen.call('createLive', { liveInfo: { liveID } });
  const room = findLiveRoom(store, roomId);
  if (room) reportSdkResult(store, room, 'started');

  sandbox.cast({ lively: true });
  await sandbox.advanceClock(MINUTE_MS);
  const viewers = sandbox.livesOf(CHEN.phoneNumber)[0]?.viewers ?? [];
  expect(viewers.length).toBeGreaterThan(2);
  expect(messages.length).toBeGreaterThan(2);

  // The warning is pushed once the clock moves, and one millisecond is enough. It is then the last
  // message the host received.
  sandbox.warnHost(CHEN.phoneNumber);
  await sandbox.advanceClock(1);
  const { sender, businessID = '', data } = messages.at(-1) ?? {};
  const warning = {
    senderUserId: sender?.userID ?? '',
    providerRoomId: liveID,
    businessId: businessID,
    data,
  };
  const target = { roomId, sessionId, binding };
  // Read with the shared parser, so the test checks the warning against the form that the shared
  // types accept and not merely its presence.
  expect(parseLiveRoomViolationAlert(warning, target, store.clock.now())).not.toBeNull();

  // The guest is one of the cast's viewers, so nobody in the test accepts the invitation; the cast
  // must do it within the next five seconds.
  const guest = room && viewersHere(room)[0];
  chen.call('inviteToSeat', { liveID, inviteeID: guest?.id });
  chen.call('requestHostConnection', { liveID, targetHostLiveID: 'live-moonlight-tarot-1' });
  await sandbox.advanceClock(5000);
  // Counts a person as speaking when at least one of their memberships publishes audio, which
  // shows that the guest really came up and didn't just accept.
  const publishes = (id: string | undefined) =>
    membershipsOf(store, id ?? '').some((one) => publishedBy(one).audio);
  expect(publishes(guest?.id)).toBe(true);
  await ask(CHEN, `rooms/${roomId}/pk-intents`, {
    idempotencyKey: REQUEST_ID,
    participantRoomIds: ['moonlight-tarot'],
    durationSeconds: 180,
  });
  // The rival's host has to answer this as well. The battle is active within five seconds, so the
  // three minutes below, equal to its 180 seconds, carry the clock to its end.
  chen.call('requestBattle', { liveID, userIDList: [MALI.id], config: { duration: 180 } });
  await sandbox.advanceClock(5000);
  expect(await ask(CHEN, `rooms/${roomId}/pk`)).toMatchObject({ pk: { status: 'active' } });
  await sandbox.advanceClock(3 * MINUTE_MS);
  expect(await ask(CHEN, `rooms/${roomId}/pk`)).toMatchObject({ pk: { status: 'completed' } });
});
