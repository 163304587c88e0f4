/*
 * Runs the bridge against a fresh sandbox server for each test, with LIN as the host and CHEN as
 * the viewer of one prepared live room. Calls go through callAPI and are judged by their code,
 * while published state is read through followers that remember the last value told. State arrives
 * later than the call that causes it, so it is polled. The tests lose answers, drop sockets, kick
 * a user and move the clock to see what each window believes afterwards.
 */
import { RELAY_CODE } from '@orlavo/shared-types/relay';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { reportSdkResult, startRoom } from '../../../../sandbox/live/hosting';
import { liveIdOf } from '../../../../sandbox/live/room';
import { personById } from '../../../../sandbox/people/people';
import { CHEN, LIN } from '../../../../sandbox/people/seed';
import { membershipsOf } from '../../../../sandbox/relay/members';
import { type RunningSandbox, startSandbox } from '../../../../sandbox/server';
import { openWindow } from '../../relay/testing/open-window';
import type { HybridBridgeProxy } from '../types';
import { createBridgeOverRelay } from './create-bridge';

/**
 * The longest a poll keeps trying before it fails. A condition met sooner ends it sooner.
 */
const SOON = { timeout: 20_000 };
let sandbox: RunningSandbox;
let bridges: HybridBridgeProxy[];
let liveID: string;

beforeEach(async () => {
  sandbox = await startSandbox();
  bridges = [];
  const host = personById(sandbox.store, LIN.id) as typeof LIN;
  const record = startRoom(sandbox.store, host, {
    idempotencyKey: 'k',
    title: 'Tea',
    category: 'life',
    coverUrl: null,
    mediaMode: 'video',
    accessType: 'public',
  });
  reportSdkResult(sandbox.store, record, 'started');
  record.admitted.add(CHEN.id);
  liveID = liveIdOf(record);
});
afterEach(async () => {
  // Logging out comes before the check, so that faults caused by the logout itself are counted
  // too.
  await Promise.all(bridges.map((bridge) => bridge.callAPI({ api: 'logout' })));
  expect(sandbox.faults).toEqual([]);
  await sandbox.close();
});

async function windowOf(person: { phoneNumber: string }) {
  // The storage holds nothing and keeps nothing, so no window starts with data from an earlier
  // one.
  const bridge = createBridgeOverRelay(openWindow(sandbox.url), { get: () => null, set() {} });
  bridges.push(bridge);
  const call = async (api: string, params?: object) => (await bridge.callAPI({ api, params })).code;
  // Leaving out roomID picks the current liveID, while an explicit null stays null, as a field
  // that belongs to no room needs.
  const follow = <Value>(store: string, name: string, roomID: string | null = liveID) => {
    const seen = vi.fn();
    const key = { type: 'state', store, name, roomID, listenerID: null };
    // A field is published as an object under its own name: { currentLive: null } is seen as null.
    // Before the first push the follower gives undefined, which is not the same as null.
    bridge.addListener(JSON.stringify(key), (value) => seen((value as Record<string, Value>)[name]));
    return () => seen.mock.lastCall?.[0] as Value;
  };
  const { sdkAppId, userId, userSig } = sandbox.userSig(person.phoneNumber);
  expect(await call('login', { sdkAppID: sdkAppId, userID: userId, userSig })).toBe(0);
  return {
    bridge,
    call,
    follow,
    currentLive: follow<{ liveID: string } | null>('LiveListStore', 'currentLive', null),
  };
}

type Message = { textContent?: string };

async function startLive() {
  const [host, viewer] = [await windowOf(LIN), await windowOf(CHEN)];
  expect(await host.call('createLive', { liveInfo: { liveID } })).toBe(0);
  expect(await viewer.call('joinLive', { liveID })).toBe(0);
  const messages = viewer.follow<Message[]>('BarrageStore', 'messageList');
  return { host, viewer, texts: () => messages()?.map(({ textContent }) => textContent) };
}

test("keeps the room's messages with its own tips, once each, whatever is lost", async () => {
  const { host, viewer, texts } = await startLive();
  await host.call('sendTextMessage', { liveID, text: 'one' });
  await expect.poll(texts, SOON).toEqual(['one']);
  await viewer.call('appendLocalTip', { liveID, message: { textContent: 'tip' } });
  // The viewer's sockets go just before 'two' is sent. The exact comparison below then fails if
  // 'two' is missing, if 'one' comes twice, or if the tip, which only this window knows, is gone
  // or out of place.
  sandbox.dropSockets(CHEN.phoneNumber);
  await host.call('sendTextMessage', { liveID, text: 'two' });
  await expect.poll(texts, SOON).toEqual(['one', 'tip', 'two']);
});

test('is in no room whose answer it never got', async () => {
  const [host, viewer] = [await windowOf(LIN), await windowOf(CHEN)];
  await host.call('createLive', { liveInfo: { liveID } });
  const audience = host.follow<object[]>('LiveAudienceStore', 'audienceList');
  // The caller is told of a failure though the service may have let the viewer in. The window then
  // owes a leaveLive, which it sends once it is connected again, and the host's audience must end
  // up empty.
  sandbox.nextCall('joinLive', { loseAnswer: true });
  expect(await viewer.call('joinLive', { liveID })).toBe(RELAY_CODE.disconnected);
  await expect.poll(() => sandbox.relayCalls(), SOON).toContain('leaveLive');
  await expect.poll(audience, SOON).toEqual([]);
  await expect.poll(viewer.currentLive, SOON).toBeNull();
});

test('calls a gift refused only if it was never sent', async () => {
  const { viewer } = await startLive();
  const give = () => viewer.call('sendGift', { liveID, giftID: 'tea', count: 1 });
  const like = () => viewer.call('sendLike', { liveID, count: 1 });
  sandbox.nextCall('sendGift', { loseAnswer: true });
  const refused = vi.fn();
  // Not awaited, because a gift that was sent and lost its answer never settles. The like that
  // succeeds below shows that the connection is back, and still no refusal may have come.
  void give().then(refused);
  await expect.poll(like, SOON).toBe(0);
  expect(refused).not.toHaveBeenCalled();

  sandbox.dropSockets(CHEN.phoneNumber, { forMs: 1000 });
  // A failing like shows that the window has noticed the loss. Only then is the next gift surely
  // unsent, so that it may be refused with a code.
  await expect.poll(like, SOON).not.toBe(0);
  expect(await give()).toBe(RELAY_CODE.disconnected);
});

test('leaves after a kick and without a network, and is not in the room again afterwards', async () => {
  const { host, viewer } = await startLive();
  const audience = host.follow<object[]>('LiveAudienceStore', 'audienceList');
  // Waiting for the viewer to appear makes the empty list further down a real change and not a
  // list that was never filled.
  await expect.poll(audience, SOON).toHaveLength(1);
  sandbox.dropSockets(CHEN.phoneNumber, { forMs: 1000 });
  await expect.poll(() => viewer.call('sendLike', { liveID, count: 1 }), SOON).not.toBe(0);
  // Leaving offline answers 0 and clears the room here at once. The service hears of it after the
  // reconnect, which is when the host's audience empties.
  expect(await viewer.call('leaveLive')).toBe(0);
  await expect.poll(viewer.currentLive, SOON).toBeNull();
  await expect.poll(audience, SOON).toEqual([]);

  sandbox.kick(LIN.phoneNumber);
  await expect.poll(host.currentLive, SOON).toBeNull();
  // After the kick there is no user for whom to call the service, yet closing the camera and
  // ending the live must still answer 0.
  expect([await host.call('closeLocalCamera'), await host.call('endLive')]).toEqual([0, 0]);
});

const AWAY_MS = 70_000;

test('comes back into a room that has gone on without it, and hears of one that has ended', async () => {
  const { host, viewer } = await startLive();
  const isHeard = () => membershipsOf(sandbox.store, CHEN.id).length === 1;
  const audience = host.follow<object[]>('LiveAudienceStore', 'audienceList');
  sandbox.dropSockets(CHEN.phoneNumber, { forMs: AWAY_MS });
  await sandbox.advanceClock(AWAY_MS);
  // The empty list has to be seen first. A poll for one viewer alone would pass on the old list,
  // before the service had given the viewer up.
  await expect.poll(audience, SOON).toEqual([]);
  await expect.poll(audience, SOON).toHaveLength(1);
  await expect.poll(isHeard, SOON).toBe(true);

  // The socket is lost in the moment of joining.
  await viewer.call('leaveLive');
  sandbox.nextCall('channel.join', { loseAnswer: true });
  expect(await viewer.call('joinLive', { liveID })).toBe(0);
  // The four are the join in startLive, the one on coming back, the one asked for just above, and
  // another after the socket was lost in channel.join.
  await expect.poll(() => sandbox.relayCalls().filter((name) => name === 'joinLive'), SOON).toHaveLength(4);
  await expect.poll(isHeard, SOON).toBe(true);

  const ended = vi.fn();
  // A name such as onLiveEnded is an event, whose last value is not kept for new listeners, so
  // this one must be added before the host goes away. A key without roomID has the same address as
  // one with null.
  host.bridge.addListener('{"type":"state","store":"LiveListStore","name":"onLiveEnded"}', ended);
  sandbox.dropSockets(LIN.phoneNumber, { forMs: AWAY_MS });
  await sandbox.advanceClock(AWAY_MS);
  await expect.poll(host.currentLive, SOON).toBeNull();
  expect(ended).toHaveBeenCalledWith({ liveID });
}, 60_000);

test('an observed picture that nobody paints is not called playing', async () => {
  const { viewer } = await startLive();
  const scope = { observationKey: 'k', hostProviderUserId: LIN.id };
  // The method is optional on the bridge. Were it absent, the empty text would make JSON.parse
  // throw and the test fail.
  const first = JSON.parse(
    (await viewer.bridge.subscribeLiveMediaObservation?.(JSON.stringify(scope))) ?? '',
  );
  expect(first).toMatchObject({ scope, video: 'unknown', connection: 'connected', sequence: 1 });
});
