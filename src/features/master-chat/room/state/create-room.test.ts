/*
 * Drives a whole room through fakes for the chat client, billing and the app's activity, on a
 * faked clock, and checks what the store shows and which calls go out. enter opens the room and
 * hands back the levers: the viewer and token can be swapped, messages fed in by hand and a send
 * answered late. The tests use them to bring events in an awkward order, such as an echo ahead of
 * its answer or a new token in the middle of a send.
 */
import { IM_CODE } from '@orlavo/shared-types/im';
import {
  type GetMasterChatSessionResponse,
  TENCENT_MASTER_CHAT_MESSAGE_BINDING_ATTRIBUTE_KEY,
} from '@orlavo/shared-types/master-chat';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { getServerTime, learnServerTime } from '@/core/time/server-time';
import type {
  ConversationSubscription,
  TencentChatMessage,
} from '@/features/chat-client/public/chat-message';
import { ApiError } from '@/services/api';
import { stateOf } from '../testing/consultation';
import { createRoom } from './create-room';
import type { Viewer } from './participant';

/**
 * vi.mock is lifted above the imports, so the object that its factory uses has to be lifted as
 * well. Subscribing replaces tell with the listener, through which a test can send the app to the
 * background.
 */
const app = vi.hoisted(() => ({ activity: 'active', tell: (_activity: string) => {} }));
vi.mock('@/platform/app-state', () => ({
  getAppActivity: () => app.activity,
  subscribeAppActivity(listener: typeof app.tell) {
    app.tell = listener;
    return () => {};
  },
}));

const FIRST = '00000000-0000-4000-8000-000000000001';
const SECOND = '00000000-0000-4000-8000-000000000002';
const SESSION = { session: { sessionId: 's', customerUserId: 'lin', masterId: 'm' } };
/**
 * Moves the fake clock and lets promises settle on the way. With 0 it just runs what is already
 * due.
 */
const pass = (milliseconds = 0) => vi.advanceTimersByTimeAsync(milliseconds);
const message = (id: string, direction: string) =>
  ({ id, direction, text: 'Hello', status: 'sent', timestamp: 1, attributes: {} }) as TencentChatMessage;
/**
 * An own message as the subscription delivers it, with the client's id inside the binding
 * attribute. That id ties it to the bubble already on screen.
 */
const own = (id: string, clientMessageId: string) => {
  const binding = { version: 1, sessionId: clientMessageId, generation: 1, clientMessageId };
  const attributes = { [TENCENT_MASTER_CHAT_MESSAGE_BINDING_ATTRIBUTE_KEY]: binding };
  return { ...message(id, 'send'), attributes };
};

async function enter(who: Partial<Viewer> = {}) {
  const viewer: Viewer = {
    userId: 'lin',
    hasPersonalProfile: true,
    master: null,
    isMasterLoading: false,
    ...who,
  };
  const outside = {
    token: 'first',
    listener: null as ConversationSubscription | null,
    answerSend: (_sent: TencentChatMessage) => {},
  };
  const page = async () => ({ cursor: null, messages: [] });
  const client = {
    fetchHistory: vi.fn(page),
    fetchLocalMessages: page,
    sendTypingSignal: vi.fn(async () => {}),
    // The send hangs until the test calls answerSend, which leaves time for an echo, a new token
    // or a departure.
    sendTextMessage: () =>
      new Promise<TencentChatMessage>((resolve) => {
        outside.answerSend = resolve;
      }),
    subscribe(listener: ConversationSubscription) {
      outside.listener = listener;
      return () => {};
    },
  };
  const deps = {
    getViewer: () => viewer,
    getAccessToken: () => outside.token,
    // The login stays current even when the token changes, so the tests can tell a refreshed token
    // from a new login.
    captureLogin: () => ({ isCurrent: () => true }),
    requirePersonalProfile: () => true,
    loadProfiles: vi.fn(async () => {}),
    getSession: async () => SESSION as GetMasterChatSessionResponse,
    connect: vi.fn(async () => ({ client, chatUserId: 'me', peerUserId: 'key' })),
    markRead: async () => {},
    sync: vi.fn(async (_sessionId: string, _ids: object) => stateOf('ACTIVE')),
    end: vi.fn(),
    refreshBilling: async () => {},
    clearRuntime: vi.fn(async () => {}),
  };
  const room = createRoom('s', deps);
  await room.open();
  await pass();
  // Entering the room syncs by itself. Forgetting those calls lets each test count from zero.
  deps.sync.mockClear();
  return { room, state: room.store.getState, viewer, outside, client, deps };
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('shares a plain sync, and keeps the last state over a 404', async () => {
  const { room, deps, state } = await enter();
  const held = state().consultationState;
  deps.sync.mockRejectedValue(new ApiError('No order', { status: 404 }));
  const asked = [undefined, undefined, { masterMessageId: '1' }].map(room.syncConsultationState);
  expect(await Promise.all(asked)).toEqual([held, held, held]);
  // Three calls make two requests: the two plain ones share the first, and the one that names a
  // message needs its own.
  expect(deps.sync.mock.calls.map(([, ids]) => ids)).toEqual([{}, { masterMessageId: '1' }]);
});

it('shows one bubble when the echo outruns the answer', async () => {
  const { room, state, outside } = await enter();
  const sending = room.sendMessage(' Hello ', undefined, FIRST);
  expect(state().messages).toMatchObject([{ text: 'Hello', status: 'sending' }]);
  // The echo carries FIRST, the id of the pending bubble, so the list stays at one entry. The
  // answer then brings the same message a second time.
  outside.listener?.onMessages([own('1', FIRST)]);
  expect(state().messages).toHaveLength(1);
  outside.answerSend(message('1', 'send'));
  expect(await sending).toBe(true);
  expect(state().messages).toMatchObject([{ id: '1', status: 'sent' }]);
});

it.each(['before', 'after'])(
  'takes a message for sent whose echo comes %s its answer is lost',
  async (when) => {
    const master = { id: 'm', userId: 'chen', status: 'approved' };
    const { room, state, outside, client, deps } = await enter({ userId: 'chen', master });
    const shown = () => state().messages.map(({ id, status }) => (status === 'sent' ? id : status));
    const arrive = () => outside.listener?.onMessages([own('1', FIRST)]);
    client.sendTextMessage = async () => {
      if (when === 'before') arrive();
      throw new Error('No network');
    };
    // With the echo already in the list, send finds it there and returns true although the call
    // has failed. Otherwise it returns false, and the id waits among the unanswered until the echo
    // comes.
    expect(await room.sendMessage('Hello', undefined, FIRST)).toBe(when === 'before');
    if (when === 'after') arrive();
    expect(shown()).toEqual(['1']);
    // The master is paid for it.
    expect(deps.sync).toHaveBeenCalledWith('s', { masterMessageId: '1' });

    // The same words once more are another message.
    client.sendTextMessage = () => Promise.reject(new Error('No network'));
    await room.sendMessage('Hello', undefined, SECOND);
    // Waits out the 100 ms in which arrivals are gathered, so that the repeated echo is taken at
    // once. It belongs to FIRST and must leave the failed SECOND alone, though the words are the
    // same.
    await pass(1000);
    arrive();
    expect(shown()).toEqual(['1', 'failed']);
  },
);

it.each([
  [{ code: IM_CODE.blocked }, true],
  [new Error('No network'), undefined],
])('after %j, a message says whether a block has stopped it', async (failure, isBlocked) => {
  const { room, state, client } = await enter();
  client.sendTextMessage = () => Promise.reject(failure);
  expect(await room.sendMessage('Hello')).toBe(false);
  expect(state().messages).toEqual([expect.objectContaining({ status: 'failed', text: 'Hello' })]);
  // The key is added for a block alone, so after another failure it reads as undefined instead of
  // false.
  expect(state().messages[0]?.isBlocked).toBe(isBlocked);
});

it('leaves a failed message above what comes later, on a phone whose clock is ahead', async () => {
  // Puts the server's time one day behind the phone's.
  learnServerTime(new Date(Date.now() - 86_400_000).toUTCString());
  const { room, state, client, outside } = await enter();
  client.sendTextMessage = () => Promise.reject(new Error('No network'));
  await room.sendMessage('Hello');
  // This is one second later by the server's time but almost a day earlier by the phone's. A
  // failed message stamped with the phone's time would therefore sort below it.
  outside.listener?.onMessages([{ ...message('1', 'receive'), timestamp: getServerTime() + 1000 }]);
  learnServerTime(new Date().toUTCString());
  expect(state().messages.map(({ status }) => status)).toEqual(['failed', 'sent']);
});

it('counts a message as sent although the token was refreshed meanwhile', async () => {
  const { room, outside, deps } = await enter();
  const sending = room.sendMessage('Hello');
  outside.token = 'second';
  // Opening again ends the first visit while its send still hangs. The send returns true all the
  // same, because it asks about the login and not about the visit.
  await room.open();
  outside.answerSend(message('1', 'send'));
  expect(await sending).toBe(true);
  expect(deps.clearRuntime).not.toHaveBeenCalled();
});

it('keeps the talk on screen over a new token, and nothing of it for another user', async () => {
  const { room, state, outside, viewer, deps } = await enter();
  outside.listener?.onMessages([message('1', 'receive')]);
  outside.token = 'second';
  // There is no need to wait here: open resets the store before its first await, so the kept
  // messages can be checked right away.
  void room.open();
  expect(state().messages).toHaveLength(1);
  await pass();
  viewer.userId = 'another';
  void room.open();
  expect(state()).toMatchObject({ messages: [], session: null });
  // The new token alone has cleared nothing. When the user changes, the old user's runtime goes,
  // and the token is left out because the viewer no longer holds it.
  expect(deps.clearRuntime.mock.calls).toEqual([['lin', undefined]]);
});

it("reports a master's reply that went out after they had left", async () => {
  const master = { id: 'm', userId: 'chen', status: 'approved' };
  const { room, outside, deps } = await enter({ userId: 'chen', master });
  const sending = room.sendMessage('Hello');
  // This ends the visit before the answer comes, so nothing more is shown. The report takes
  // requestSync, which doesn't ask whether the visit is current.
  room.close();
  outside.answerSend(message('1', 'send'));
  await sending;
  expect(deps.sync).toHaveBeenCalledWith('s', { masterMessageId: '1' });
});

it('draws a burst of messages in two steps, and loses none', async () => {
  const { room, state, outside } = await enter();
  const draws = vi.fn();
  room.store.subscribe((now, before) => now.messages !== before.messages && draws());
  // The first message is drawn at once. The other 49 fall into the 100 ms after it and are drawn
  // together.
  for (let id = 0; id < 50; id++) outside.listener?.onMessages([message(String(id), 'receive')]);
  await pass(1000);
  expect(state().messages).toHaveLength(50);
  expect(draws).toHaveBeenCalledTimes(2);
});

it('polls in the foreground, more slowly after the end', async () => {
  const { room, deps } = await enter();
  const stop = room.poll();
  await pass(5000);
  // One sync comes at the start and one after 5000 ms.
  expect(deps.sync).toHaveBeenCalledTimes(2);
  app.tell('background');
  // A minute in the background adds no sync, so the count is still two when the app returns.
  await pass(60_000);
  deps.sync.mockResolvedValue(stateOf('ENDED'));
  app.tell('active');
  // The return syncs at once, which makes three, and finds the order ended. The next wait is
  // 15,000 ms, so one millisecond before that there is no fourth.
  await pass(14_999);
  expect(deps.sync).toHaveBeenCalledTimes(3);
  await pass(1);
  stop();
  await pass(60_000);
  expect(deps.sync).toHaveBeenCalledTimes(4);
});

it('shows typing for four seconds or until the message, and spaces its own signals', async () => {
  const { room, state, outside, client } = await enter();
  outside.listener?.onTyping?.();
  room.sendTypingSignal();
  // This falls within the 2500 ms gap and is dropped. The signal after four seconds goes out,
  // which makes two.
  room.sendTypingSignal();
  await pass(3999);
  expect(state().isCounterpartTyping).toBe(true);
  await pass(1);
  expect(state().isCounterpartTyping).toBe(false);
  room.sendTypingSignal();
  expect(client.sendTypingSignal).toHaveBeenCalledTimes(2);
  outside.listener?.onTyping?.();
  outside.listener?.onMessages([message('1', 'receive')]);
  expect(state().isCounterpartTyping).toBe(false);
});

it('empties the room of a customer whose own profile goes', async () => {
  const { room, state, viewer, outside } = await enter();
  outside.listener?.onMessages([message('1', 'receive')]);
  viewer.hasPersonalProfile = false;
  room.reviewAccess();
  // The visit has been left by now, so this message must not fill the emptied room again.
  outside.listener?.onMessages([message('2', 'receive')]);
  await pass();
  expect(state()).toMatchObject({
    messages: [],
    consultationState: null,
    errorMessage: 'personal_profile_required',
  });
});

it('takes a profile for missing only once the profiles have come', async () => {
  const { room, state, viewer, deps } = await enter({ hasPersonalProfile: false });
  expect(state().errorMessage).toBe('personal_profile_required');
  // From now on the loading itself brings the profile. open reads the viewer again after waiting
  // for it, so the second attempt gets in.
  deps.loadProfiles.mockImplementation(async () => void Object.assign(viewer, { hasPersonalProfile: true }));
  await room.open();
  expect(state().connectionState).toBe('connected');
});

it.each([
  ['m', { connectionState: 'connected', errorMessage: null }],
  ['another', { connectionState: 'error', errorMessage: 'room_unavailable' }],
])('waits for the record of master "%s" before it decides', async (id, outcome) => {
  const { room, state, viewer } = await enter({ userId: 'chen', isMasterLoading: true });
  // While the master's record is loading, a review neither refuses nor opens, and the room goes on
  // connecting.
  room.reviewAccess();
  expect(state()).toMatchObject({ connectionState: 'connecting', errorMessage: null });
  Object.assign(viewer, { isMasterLoading: false, master: { id, userId: 'chen', status: 'approved' } });
  // With the record there, the review opens the room for master "m", whom the session names, and
  // refuses the other one.
  room.reviewAccess();
  await pass();
  expect(state()).toMatchObject(outcome);
});

it('says so when the history, or a renewed login, fails', async () => {
  const { room, state, outside, client, deps } = await enter();
  // Failed history doesn't keep anybody out: the room still connects and just raises its flag.
  client.fetchHistory.mockRejectedValue(new Error('down'));
  await room.open();
  expect(state()).toMatchObject({ connectionState: 'connected', hasHistoryFailed: true });
  deps.connect.mockRejectedValue(new Error('down'));
  // An expired token makes the visit connect again, and this time that fails.
  outside.listener?.onConnectionEvent?.('tokenDidExpire');
  await pass();
  expect(state().errorMessage).toBe('room_unavailable');
});
