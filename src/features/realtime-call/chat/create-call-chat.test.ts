/*
 * Runs the call chat and its real service together against a fake client, under fake timers. The
 * fake keeps one history and a set of subscriptions, so a message can arrive by push, by poll or
 * by backfill. Time moves only through pass, and the tests count on the exact poll and retry
 * intervals.
 */
import type { MasterChatMessageContext } from '@orlavo/shared-types/master-chat';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import type { TencentChatMessage } from '@/features/chat-client/public/chat-message';
import { deferred } from '../testing/fake-kit';
import { createCallChat } from './create-call-chat';
import { type ChatViewerRole, CONTEXT_ONLY_TEXT } from './messages';
import { type ChatClient, RealtimeCallChatService } from './RealtimeCallChatService';

const CONTEXT = { version: 1, analysisMode: 'natal', profileIds: ['p'] } as MasterChatMessageContext;
/**
 * With 0 ms no time goes by, but queued promise callbacks still run.
 */
const pass = (ms = 0) => vi.advanceTimersByTimeAsync(ms);
/**
 * The timestamp also makes the id: message(1, 'Hello') is m1, so separate messages in a test need
 * different numbers.
 */
const message = (timestamp: number, text: string, changes = {}) =>
  ({ id: `m${timestamp}`, from: 'peer', type: 'text', timestamp, text, ...changes }) as TencentChatMessage;

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

function setUp() {
  const history: TencentChatMessage[] = [];
  const subscriptions = new Set<Parameters<ChatClient['subscribe']>[0]>();
  const client = {
    connect: async () => {},
    isConnected: vi.fn(async () => true),
    subscribe(subscription) {
      subscriptions.add(subscription);
      return () => subscriptions.delete(subscription);
    },
    // The history is held oldest first and handed out newest first, so the chat has to put the
    // page in order itself.
    fetchHistory: async () => ({ cursor: null, messages: [...history].reverse() }),
    fetchLocalMessages: async () => ({ cursor: null, messages: [] }),
    markConversationAsRead: vi.fn(async () => undefined),
    sendTextMessage: vi.fn(),
    sendImageMessage: vi.fn(),
    translateTextMessage: vi.fn(),
  } satisfies ChatClient;
  const createChatAuth = vi
    .fn()
    .mockResolvedValue({ canSend: true, conversationId: 'group', chatUserId: 'me' });
  const onKicked = vi.fn((_listener: () => void) => () => {});
  const chat = createCallChat({
    service: new RealtimeCallChatService({
      createChatAuth,
      getClient: () => client,
      captureAuthGeneration: () => ({ ownerUserId: 'me', isCurrent: () => true }),
    }),
    clock: systemClock,
    isEnabled: () => true,
    onKicked,
  });
  return {
    chat,
    client,
    history,
    createChatAuth,
    kick: () => onKicked.mock.lastCall?.[0](),
    state: () => chat.store.getState().connectionState,
    shown: () => chat.store.getState().messages.map(({ text, status }) => [text, status].join(' ').trim()),
    open(role: ChatViewerRole = 'user') {
      chat.open('session', role);
      return pass();
    },
    // Enters the history as well, so the next poll finds the message a second time.
    push(arriving: TencentChatMessage) {
      history.push(arriving);
      for (const { onMessages } of subscriptions) onMessages([arriving]);
    },
    // Walks a copy, since the handler reconnects and thereby ends its own subscription.
    lose() {
      for (const { onConnectionEvent } of [...subscriptions]) onConnectionEvent?.('tokenDidExpire');
    },
  };
}

test.each([
  ['user', ['Hello']],
  ['master', ['Hello', CONTEXT_ONLY_TEXT]],
] as const)('shows the %s once what comes by push and by poll', async (role, expected) => {
  // Each of the three pushes marks the conversation read. The polls at 5 and 10 seconds find only
  // known ids and mark nothing, so the count stays at 3. The two charts differ in sentAt alone, so
  // the master sees one of them and the user none.
  const { open, push, shown, client } = setUp();
  await open(role);
  push(message(1, 'Hello'));
  push(message(2, CONTEXT_ONLY_TEXT, { context: { ...CONTEXT, sentAt: 'first' } }));
  push(message(3, CONTEXT_ONLY_TEXT, { context: { ...CONTEXT, sentAt: 'again' } }));
  await pass(10_000);
  expect(shown()).toEqual(expected);
  expect(client.markConversationAsRead).toHaveBeenCalledTimes(3);
});

test('an own message is there at once, and once, also when its echo comes first', async () => {
  // Twice is refused while Hi is under way. The echo takes over the pending row before the send
  // resolves, and the answer then meets its own id, so Hi stays one row.
  const { open, push, shown, chat, client } = setUp();
  expect(await chat.sendMessage('Too early')).toBe(false);
  await open();
  const answer = deferred<TencentChatMessage>();
  client.sendTextMessage.mockReturnValueOnce(answer.promise).mockRejectedValueOnce(new Error('Lost'));
  const sending = chat.sendMessage(' Hi ');
  expect([shown(), await chat.sendMessage('Twice')]).toEqual([['Hi sending'], false]);
  const own = message(1, 'Hi', { from: 'me' });
  push(own);
  answer.resolve(own);
  expect([await sending, await chat.sendMessage('Bye')]).toEqual([true, false]);
  expect(shown()).toEqual(['Hi sent', 'Bye failed']);
});

test('keeps reconnecting while the network is away, and then adds only what was missed', async () => {
  // Missed enters the history without a push, so it has to come by the backfill. The immediate
  // reconnect fails, and so does the one after 1000 ms; the next follows 2000 ms later, hence
  // error at 2999 and connected at 3000.
  const { open, push, lose, history, shown, state, createChatAuth } = setUp();
  await open();
  push(message(1, 'Before'));
  createChatAuth.mockRejectedValueOnce(new Error('Offline')).mockRejectedValueOnce(new Error('Offline'));
  lose();
  history.push(message(2, 'Missed'));
  expect(state()).toBe('connecting');
  await pass(2999);
  expect(state()).toBe('error');
  await pass(1);
  expect([state(), shown()]).toEqual(['connected', ['Before', 'Missed']]);
});

test('connects again when its client was cleared, but not after a kick', async () => {
  // The poll at 5000 ms finds the client cleared and reconnects, which makes the second auth call.
  // The kick then ends the subscription, so lose reaches nobody, and no retry or poll connects in
  // the minute after.
  const { open, kick, lose, state, client, createChatAuth } = setUp();
  await open();
  client.isConnected.mockResolvedValueOnce(false);
  await pass(5000);
  expect([state(), createChatAuth.mock.calls.length]).toEqual(['connected', 2]);
  kick();
  lose();
  await pass(60_000);
  expect([state(), createChatAuth.mock.calls.length]).toEqual(['error', 2]);
});

test('gives up after seven attempts, until the user asks', async () => {
  // One attempt and six retries make seven. The delays add up to 31 seconds, so 120 would leave
  // time for an eighth. The user's retry succeeds because the seven prepared failures are used up.
  const { open, chat, state, createChatAuth } = setUp();
  for (let attempt = 0; attempt < 7; attempt++) createChatAuth.mockRejectedValueOnce(new Error('Down'));
  await open();
  await pass(120_000);
  expect([state(), createChatAuth.mock.calls.length]).toEqual(['error', 7]);
  chat.retry();
  await pass();
  expect(state()).toBe('connected');
});
