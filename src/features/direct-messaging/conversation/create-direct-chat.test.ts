/*
 * Checks createDirectChat against a stub client, without network or rendering. Each test takes its
 * own session, client and dependencies from setUp, drives load and send, and reads the store. The
 * stub holds to one rule of order: subscribe throws unless registerConversation has run since the
 * last connect. Its deliver and tellConnection do nothing until subscribe puts the chat's
 * callbacks in their place, so a test must let a load get that far before it uses them.
 */
import { expect, test, vi } from 'vitest';
import type {
  ConversationSubscription,
  TencentChatMessage,
} from '@/features/chat-client/public/chat-message';
import { createDirectChat, type DirectChatDependencies } from './create-direct-chat';

/**
 * ID serves as conversation, message and operation id alike. OWN_ID is what newId gives, so it
 * marks the texts sent in these tests.
 */
const ID = '00000000-0000-4000-8000-000000000001';
const OWN_ID = '00000000-0000-4000-8000-000000000002';
const OWNER = { appUserId: 'lin', appSessionKey: 'token' };
/**
 * The conversation id and generation agree with the attributes of LETTER, as both are handed to
 * the conversion of each message.
 */
const BINDING = {
  domain: 'direct',
  businessConversationId: ID,
  sdkAppId: 1,
  environment: 'dev',
  generation: 1,
  peerUserId: 'mei',
} as const;
const LETTER: TencentChatMessage = {
  id: 'letter',
  conversationId: 'mei',
  from: 'mei',
  to: 'lin',
  type: 'text',
  direction: 'receive',
  status: 'sent',
  text: 'Hello',
  timestamp: 1,
  attributes: {
    directMessageVersion: 1,
    conversationId: ID,
    clientMessageId: ID,
    sendOperationId: ID,
    serverSequence: 1,
    textHash: 'a'.repeat(64),
    provider: 'tencent',
    generation: 1,
  },
};
/**
 * A timer fires only after the pending promise callbacks have run, so one wait sees a whole chain
 * of resolved stubs to its end.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

function setUp() {
  const session = { key: 'token', isBound: false };
  const client = {
    registerConversation() {
      session.isBound = true;
      return 'tencent:key' as const;
    },
    // As after a change of identity.
    connect: vi.fn(async () => {
      // This is why a run has to register its binding again after connecting: otherwise subscribe
      // throws and the history ends as failed.
      session.isBound = false;
    }),
    subscribe({ onMessages, onConnectionEvent }: ConversationSubscription) {
      if (!session.isBound) throw new Error('TENCENT_CONVERSATION_BINDING_REQUIRED');
      // The letter comes here, before subscribe has returned, and once more from fetchHistory, so
      // each full load also tests that it is shown once.
      onMessages([LETTER]);
      client.deliver = onMessages;
      client.tellConnection = (state) => onConnectionEvent?.(state);
      return () => {};
    },
    deliver: (_messages: TencentChatMessage[]) => {},
    tellConnection: (_state: 'connected') => {},
    fetchHistory: vi.fn(async () => ({ messages: [LETTER], cursor: null })),
    // Rejects in every test, so a history that ends as loaded shows that the messages on the
    // device aren't required.
    fetchLocalMessages: () => Promise.reject(new Error('damaged')),
    sendTextMessage: vi.fn(),
    insertLocalFailedTextMessage: vi.fn(),
  };
  const credential = {
    provider: 'tencent',
    sdkAppId: 1,
    userId: 'lin',
    userSig: 'sig',
    expiresAt: 1,
  } as const;
  const dependencies = {
    getClient: () => client,
    // Read at the time of the call, so a test can change the token while a run is waiting.
    getSessionKey: () => session.key,
    createAuth: vi.fn<DirectChatDependencies['createAuth']>(async () => ({ credentials: [credential] })),
    createIntent: vi.fn(() => Promise.reject({ code: 'CHAT_RATE_LIMITED' })),
    acknowledge: async () => 0,
    refresh: async () => true,
    onLoadFailed: vi.fn(),
    onSendFailed: vi.fn(),
    newId: () => OWN_ID,
    now: () => 2,
    log() {},
  };
  return { session, client, ...dependencies, ...createDirectChat(dependencies) };
}

test('a run under an old token ends in silence, and the next shows a letter once', async () => {
  const { session, client, load, store, onLoadFailed } = setUp();
  load(BINDING, OWNER);
  // By now load has run as far as waiting for createAuth. When that resolves, 'renewed' no longer
  // equals the owner's 'token', and the run returns before it connects.
  session.key = 'renewed';
  await settled();
  expect(client.connect).not.toHaveBeenCalled();
  load(BINDING, { ...OWNER, appSessionKey: 'renewed' });
  await settled();
  // toMatchObject compares the length of arrays, so a second copy of the letter would fail here.
  expect(store.getState()).toMatchObject({ history: 'loaded', messages: [{ text: 'Hello', sequence: 1 }] });
  expect(onLoadFailed).not.toHaveBeenCalled();
});

test('without a credential the history has failed, and is not empty', async () => {
  const { createAuth, load, store, onLoadFailed } = setUp();
  createAuth.mockResolvedValue({ credentials: [] });
  load(BINDING, OWNER);
  await settled();
  expect(store.getState().history).toBe('failed');
  expect(onLoadFailed).toHaveBeenCalledOnce();
});

test('a history that failed stays missing when a letter comes, until the connection is back', async () => {
  const { client, load, store } = setUp();
  // Only the first fetch is rejected; the one after the reconnection gets the stub's usual page.
  client.fetchHistory.mockRejectedValueOnce(new Error('No network'));
  load(BINDING, OWNER);
  await settled();
  // Another provider id with the same attributes still makes one message. A delivery alone leaves
  // the history as failed.
  client.deliver([{ ...LETTER, id: 'later' }]);
  expect(store.getState()).toMatchObject({ history: 'failed', messages: [{ text: 'Hello' }] });
  client.tellConnection('connected');
  await settled();
  expect(store.getState().history).toBe('loaded');
});

test('sends one at a time, and shows a failure although the timeline was loaded anew meanwhile', async () => {
  const { send, load, store, createIntent, onSendFailed } = setUp();
  // The first call sets isSending before it waits, so the second gives false at once. The first
  // gives false later, when createIntent rejects.
  const sendings = [send('Hi', BINDING, true), send('Hi', BINDING, true)];
  // This load drops the bubble of the text under way, since a first load keeps only failed ones.
  // The failure then puts it back.
  load(BINDING, OWNER);
  expect(await Promise.all(sendings)).toEqual([false, false]);
  await settled();
  expect(createIntent).toHaveBeenCalledOnce();
  expect(store.getState().messages.at(-1)).toMatchObject({ text: 'Hi', status: 'failed' });
  expect(onSendFailed).toHaveBeenCalledWith('CHAT_RATE_LIMITED');
});

test('a new load keeps the page and an unsent text, until the history shows that it arrived', async () => {
  const { send, load, store, client } = setUp();
  const shown = () => store.getState().messages.map(({ text, status }) => `${text} ${status}`);
  load(BINDING, OWNER);
  await settled();
  await send('Hi', BINDING, true);
  load(BINDING, OWNER);
  expect(store.getState().history).toBe('loaded');
  expect(shown()).toEqual(['Hello sent', 'Hi failed']);
  await settled();
  expect(shown()).toEqual(['Hello sent', 'Hi failed']);

  // With OWN_ID as its clientMessageId, the served copy matches the failed text and takes its
  // place.
  const attributes = { ...LETTER.attributes, clientMessageId: OWN_ID };
  const own: TencentChatMessage = { ...LETTER, direction: 'send', text: 'Hi', timestamp: 2, attributes };
  client.fetchHistory.mockResolvedValue({ messages: [LETTER, own], cursor: null });
  load(BINDING, OWNER);
  await settled();
  expect(shown()).toEqual(['Hello sent', 'Hi sent']);
});
