/*
 * Checks the life of a session across the stores, the bridge and the live operations: what pushes
 * change, what resets clear, and how late answers are treated. Pushes and native answers come from
 * a test bridge, and fake timers let a call time out without real waiting. Stores and listeners
 * are shared by the whole module, so the session is reset before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { callCommunicationAPI, subscribeCommunication } from '../bridge/communication';
import { addListener } from '../bridge/HybridBridge';
import { stateListenerKey } from '../bridge/listener-key';
import { isNativeTimeoutError } from '../calls/state-result';
import { liveListStore } from '../live-list/live-list-store';
import { createLive, joinLive, leaveLive } from '../live-list/live-operations';
import { LIVE_LIST_FIELDS } from '../live-list/use-live-list-state';
import { PerLiveStore } from '../stores/per-live-store';
import { followFields } from '../stores/pushed-fields';
import { holdNextCall, hybridBridgeProxy, nativeCalls, push, pushField } from '../testing/native';
import { getLiveSessionSnapshot, observeLiveSession } from './live-session';
import { normalizeLoginStatus } from './login-store';
import { resetLiveRoomState, resetLiveSessionState } from './resets';

vi.mock('@/platform/live-bridge', () => import('../testing/native'));

/**
 * A small per-live store for the tests, which the resets clear along with the others.
 */
const likes = new PerLiveStore('LikeStore', { count: 0 });
const enter = (liveID: string) => liveListStore.setState({ currentLive: { liveID } });
const currentRoom = () => liveListStore.getState().currentLive?.liveID;

// The order matters: resetting all mocks would undo the silenced `console.warn` if the spy were
// set up first.
beforeEach(() => {
  vi.useFakeTimers();
  vi.resetAllMocks();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  resetLiveSessionState();
});

test("drops a room's state when nobody looks at it, unless the device is in it", () => {
  enter('current');
  for (const room of ['current', 'other']) {
    // Subscribing returns the function that ends the subscription, and it is called at once. That
    // leaves the room without an onlooker, which is when its state may be dropped.
    likes.setState(room, { count: 3 });
    likes.subscribe(room, () => {})();
  }
  // The current room keeps its 3, while the other falls back to the initial 0.
  expect([likes.getState('current').count, likes.getState('other').count]).toEqual([3, 0]);
});

test('reads every field of a push, tells of changes only, and past a listener that throws', () => {
  followFields('LiveListStore', null, LIVE_LIST_FIELDS, (change) => liveListStore.setState(change));
  const cursors: string[] = [];
  // The broken listener subscribes first, so the second one shows that its error doesn't stop the
  // rest.
  const ends = [
    liveListStore.subscribe(() => {
      throw new Error('Broken');
    }),
    liveListStore.subscribe((state) => cursors.push(state.liveListCursor)),
  ];
  const key = stateListenerKey('LiveListStore', 'liveList');
  // The key names `liveList`, yet the cursor in the same push must be read as well. The list is
  // JSON text within JSON text, and the unknown field `other` must not reach the state.
  push(key, '{"liveListCursor":"c2","liveList":"[{\\"liveID\\":\\"a\\"}]","other":1}');
  // The cursor is unchanged and the live is unreadable, so this push must cause no notification.
  push(key, { liveListCursor: 'c2', currentLive: '{broken' });
  push(key, 'no JSON');
  expect(liveListStore.getState()).toEqual({
    liveList: [{ liveID: 'a' }],
    liveListCursor: 'c2',
    currentLive: null,
  });
  // The repeated cursor and the two unreadable values add no entry.
  expect(cursors).toEqual(['', 'c2']);
  for (const end of ends) end();
});

test("a room's reset takes its listeners, the session's all but the chat's", () => {
  const heard: string[] = [];
  const keys = {
    a: stateListenerKey('LikeStore', 'count', 'a'),
    b: stateListenerKey('LikeStore', 'count', 'b'),
  };
  const hear = (value: unknown) => heard.push(String(value));
  addListener(keys.a, hear);
  addListener(keys.b, hear);
  // Adds the same function under the same key and removes it by its handle. The earlier
  // registration must survive, or 'b' wouldn't be heard below.
  addListener(keys.b, hear)?.remove();
  const chat = subscribeCommunication(hear);
  // Pushes each key's short name as the value, so `heard` shows which listeners were still there.
  const pushAll = () =>
    Object.entries({ ...keys, chat: 'communication.events' }).map(([name, key]) => push(key, name));
  resetLiveRoomState('a');
  pushAll();
  resetLiveSessionState();
  pushAll();
  chat.remove();
  // After a's reset 'b' and 'chat' are heard; after the session's reset only 'chat' is, which
  // gives the second 'chat'.
  expect(heard).toEqual(['b', 'chat', 'chat']);
});

test('keeps one session snapshot until room, owner or user changes', () => {
  const events: string[] = [];
  const observer = observeLiveSession((event) => events.push(event));
  pushField('LoginStore', 'loginUserInfo', '{"userID":"me"}');
  pushField('LiveListStore', 'currentLive', { liveID: 'a', liveOwner: { userID: 'host' } });
  const before = getLiveSessionSnapshot();
  // Only the live's name is new, and the snapshot doesn't contain it, so the object must be the
  // same.
  pushField('LiveListStore', 'currentLive', { liveID: 'a', liveName: 'Tea', liveOwner: { userID: 'host' } });
  expect(getLiveSessionSnapshot()).toBe(before);
  pushField('LiveListStore', 'currentLive', { liveID: 'a', liveOwner: { userID: 'me' } });
  expect(getLiveSessionSnapshot()).toEqual({ liveID: 'a', ownerUserID: 'me', userID: 'me' });

  // The second event has an unknown type and the third isn't a record, so one of the three is
  // reported.
  for (const event of ['{"type":"kickedOffline"}', { type: 'other' }, 'loginExpired'])
    push('live.login.events', event);
  expect(events).toEqual(['kickedOffline']);
  observer.remove();
  resetLiveSessionState();
  expect(getLiveSessionSnapshot()).toEqual({ liveID: null, ownerUserID: null, userID: null });
  // '1' is decoded to a number and '"LOGOUT"' to a plain name before the lookup; 2 isn't known.
  expect(['1', 2, 3, '"LOGOUT"'].map(normalizeLoginStatus)).toEqual([
    'LOGINED',
    undefined,
    'UNLOGIN',
    'LOGOUT',
  ]);
});

// The time limit for creating lies between these two waits: 45 seconds is still in time, 90 is too
// late.
test.each([
  [45_000, true],
  [90_000, false],
])('a create that is answered after %i ms succeeds: %s', async (afterMs, succeeds) => {
  // The hold must be set up before `createLive`, since it applies to the next native call.
  const [answer, onSuccess, onError] = [holdNextCall(), vi.fn(), vi.fn()];
  const creating = createLive({ liveInfo: { liveID: 'a' }, onSuccess, onError });
  await vi.advanceTimersByTimeAsync(afterMs);
  answer();
  await creating;
  // The callbacks stay on this side: the native call gets `liveInfo` alone.
  expect(hybridBridgeProxy.callAPI).toHaveBeenCalledWith({
    api: 'createLive',
    params: { liveInfo: { liveID: 'a' } },
  });
  // In time gives `[true, false]`, too late gives `[false, true]`. So a late success must not call
  // `onSuccess` after the timeout was reported.
  expect([onSuccess.mock.calls.length > 0, isNativeTimeoutError(onError.mock.lastCall?.[0])]).toEqual([
    succeeds,
    !succeeds,
  ]);
});

test.each([
  [false, ['joinLive', 'leaveLive'], undefined],
  [true, ['joinLive', 'joinLive'], 'b'],
])(
  'undoes a join that succeeds too late, unless another has begun: %s',
  async (joinsAnother, calls, room) => {
    const [answer, onError] = [holdNextCall(), vi.fn()];
    // Not awaited, because its answer is held back until further down.
    void joinLive({ liveID: 'a', onError });
    // Joining has given up by 30 seconds, sooner than creating, which still succeeds after 45.
    await vi.advanceTimersByTimeAsync(30_000);
    expect(isNativeTimeoutError(onError.mock.lastCall?.[0])).toBe(true);
    if (joinsAnother) await joinLive({ liveID: 'b' });
    // Puts the device in the room the native side would have reached by then, before the late
    // answer arrives.
    enter(joinsAnother ? 'b' : 'a');
    answer();
    // Lets the follow-up to the late answer run to its end before the calls are compared.
    await vi.runAllTimersAsync();
    // Alone, the late join of 'a' is followed by `leaveLive` and no room is current. Once 'b' was
    // joined there is no leave call, because that would take the device out of 'b'.
    expect([nativeCalls(), currentRoom()]).toEqual([calls, room]);
  },
);

// Leaving names no room, so its late answer could be mistaken for one about 'b'. The room must
// stay, and the caller must still hear of the success once.
test('a late answer to leaving spares the room that was entered meanwhile', async () => {
  const [answer, onSuccess] = [holdNextCall(), vi.fn()];
  const leaving = leaveLive({ onSuccess });
  await joinLive({ liveID: 'b' });
  enter('b');
  answer();
  await leaving;
  expect([currentRoom(), onSuccess.mock.calls.length]).toEqual(['b', 1]);
});

test('reports a missing field without a call, and a refusal with its code', async () => {
  const onError = vi.fn();
  // An empty ID counts as missing. The error goes to `onError`, and the native side isn't called.
  await joinLive({ liveID: '', onError });
  expect([onError.mock.lastCall, nativeCalls()]).toEqual([
    [new Error('Missing required parameters: liveID')],
    [],
  ]);
  // With an empty message the error carries a fallback text, while the code is passed on
  // unchanged.
  hybridBridgeProxy.callAPI.mockResolvedValueOnce({ code: 10_013, message: '' });
  await expect(callCommunicationAPI('joinGroup')).rejects.toMatchObject({
    code: 10_013,
    message: 'TENCENT_COMMUNICATION_FAILED',
  });
});
