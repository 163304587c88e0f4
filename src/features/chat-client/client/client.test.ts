/*
 * Runs the real client against a fake kit, with login functions that succeed unless a test says
 * otherwise. Each test starts from `connected`, which registers three keys that share one peer,
 * then drives the client by its methods and by events emitted from the kit. The tests cover the
 * separation of conversations, paging, changes of identity, failed logins and kicks, sending, and
 * group membership.
 */
import type { TencentNativeMessage } from '@orlavo/shared-types/im';
import { expect, test, vi } from 'vitest';
import {
  credential,
  direct,
  fakeKit,
  listItem,
  PEER,
  paid,
  received,
  SENT,
  uuid,
} from '../testing/messaging';
import type { TencentChatMessage } from './chat-message';
import { getPaidMasterChatBinding } from './conversation-key';
import { TencentMasterChatClientService } from './TencentMasterChatClientService';

/**
 * The error for a call that a change of identity overtook, and for connecting again after a kick.
 */
const CHANGED = 'TENCENT_CHAT_SESSION_CHANGED';
const bindingOf = (session: number) => getPaidMasterChatBinding(listItem(session).session);
const idsOf = (messages: TencentChatMessage[]) => messages.map(({ id }) => id);

/**
 * `thread` is the history that the kit serves. A test that passes its own array can push to it
 * later and read the additions back.
 */
async function connected(thread: TencentNativeMessage[] = []) {
  const kit = fakeKit(thread);
  const login = { ensureSession: vi.fn(async () => {}), onSessionInvalidated: vi.fn() };
  const client = new TencentMasterChatClientService({
    ...login,
    isSessionConnected: () => true,
    loadSDK: async () => kit,
  });
  const first = client.registerConversation(bindingOf(1));
  const second = client.registerConversation(bindingOf(2));
  // Differs from the first binding in its domain alone, so messages that end up under the wrong
  // key show that the domain was ignored.
  const letters = client.registerConversation({ ...bindingOf(1), domain: 'direct' });
  await client.connect(credential());

  // Collects message ids, typing and connection states in one list, so a test can check their
  // order and that nothing else arrived.
  function watch(conversationId: string) {
    const heard: string[] = [];
    client.subscribe({
      conversationId,
      onMessages: (messages) => heard.push(...idsOf(messages)),
      onTyping: () => heard.push('typing'),
      onConnectionEvent: (state) => heard.push(state),
    });
    return heard;
  }
  // A function, because the mock's last call moves on; a value taken here would stay at what
  // `connected` did.
  const lastCall = () => kit.callCommunicationAPI.mock.lastCall;
  return { kit, login, client, first, second, letters, watch, lastCall };
}

test('keeps apart what two people write in one conversation: in history, live, in previews and read marks', async () => {
  // Three of these belong nowhere: "old-generation" has generation 1 where the key has 2, "both"
  // claims two domains, and "forged" comes from neither person.
  const thread = [
    received('own', paid(1), { ...SENT, timestamp: 3 }),
    received('other-session', paid(2)),
    received('letter', direct(1)),
    received('old-generation', paid(1, 1)),
    received('both', { ...paid(1), ...direct(1) }),
    received('forged', paid(1), { from: 'stranger' }),
    received('read', paid(1), { localRead: true }),
    received('question', paid(1)),
  ];
  const { kit, client, first, second, letters, watch, lastCall } = await connected(thread);
  const keys = [first, second, letters];
  const expected = [['own', 'read', 'question'], ['other-session'], ['letter']];

  const pages = await Promise.all(keys.map((key) => client.fetchHistory(key, { pageSize: 20 })));
  expect(pages.map(({ messages }) => idsOf(messages))).toEqual(expected);
  const heard = keys.map(watch);
  // The lists are compared right after the delivery, with no await between, so messages for
  // registered keys must arrive synchronously.
  thread.forEach(kit.deliver);
  expect(heard).toEqual(expected);
  // One unread out of three: "own" was sent by the user and "read" is marked as read, which leaves
  // "question". The preview takes its text from "own", which has the timestamp 3.
  expect(await client.fetchLocalConversationPreviews([first])).toEqual([
    { conversationId: `tencent:7:dev:paid:2:${uuid(1)}:peer`, text: 'own', timestamp: 3, unreadCount: 1 },
  ]);
  await client.markConversationAsRead(first);
  expect(lastCall()).toMatchObject(['markMessagesRead', { conversationId: PEER, messageIds: ['question'] }]);

  // Sent in the native conversation that all three keys share, but its attributes name session 2,
  // so the second list alone may hear it.
  kit.emit({
    type: 'typing',
    typing: true,
    conversationId: PEER,
    conversationType: 'chat',
    from: PEER,
    attributes: paid(2),
  });
  expect(heard.map((events) => events.includes('typing'))).toEqual([false, true, false]);
});

test('reads on through native pages until its own page is full, and stops at a cursor that repeats', async () => {
  // Session 1 has 45 of the 200 messages: m0 to m4 and m100 to m139, with a long stretch of the
  // other session between.
  const thread = Array.from({ length: 200 }, (_, at) =>
    received(`m${at}`, paid(at < 5 || (at >= 100 && at < 140) ? 1 : 2)),
  );
  const { kit, client, first } = await connected(thread);
  const page = await client.fetchHistory(first, { pageSize: 20 });
  // Five messages from m0 to m4 and fifteen from m100 to m114 make the twenty, so the cursor is
  // the last message kept, m114.
  expect([page.messages.length, page.cursor]).toEqual([20, 'm114']);
  const rest = await client.fetchHistory(first, { pageSize: 50, cursor: page.cursor });
  // From m115 to m139 there are 25 left. The page stays short of 50, and the null cursor says that
  // the history has ended.
  expect([rest.messages.length, rest.cursor]).toEqual([25, null]);

  // From now on the same single message comes back whatever the cursor, so the read can't advance
  // and must fail instead of going round forever.
  kit.callCommunicationAPI.mockResolvedValue({ messages: thread.slice(0, 1) });
  await expect(client.fetchHistory(first, { pageSize: 20 })).rejects.toThrow(
    'TENCENT_HISTORY_CURSOR_STALLED',
  );
});

test('a renewal keeps the conversations; another identity drops them, and what was under way', async () => {
  const { kit, client, first, watch } = await connected();
  const heard = watch(first);
  // Same user, new signature: the subscription made before it still hears "kept" without being
  // renewed.
  await client.connect(credential({ userSig: 'renewed' }));
  kit.deliver(received('kept', paid(1)));

  // The identity changes while the typing call is under way, so that call must reject even though
  // the kit's own promise resolves.
  kit.callCommunicationAPI.mockImplementationOnce(() => client.connect(credential({ userId: 'another' })));
  await expect(client.sendTypingSignal({ conversationId: first })).rejects.toThrow(CHANGED);
  kit.emit({ type: 'connection', state: 'connected' });
  // The "connected" event came after the change, and the old subscriber didn't hear it.
  expect(heard).toEqual(['kept']);
  expect(() => watch(first)).toThrow('TENCENT_CONVERSATION_BINDING_REQUIRED');
});

test('is idle after a failed login, and out for good after a kick', async () => {
  const { kit, login, client, watch } = await connected();
  await client.disconnect();
  // Fails one login, so the later `connect` in this test goes through.
  login.ensureSession.mockRejectedValueOnce(new Error('down'));
  await expect(client.connect(credential())).rejects.toThrow('down');
  await expect(client.joinGroup('room')).rejects.toThrow('TENCENT_CHAT_NOT_CONNECTED');

  // Disconnecting dropped the bindings, so the key has to be registered again before it can be
  // watched.
  const heard = watch(client.registerConversation(bindingOf(1)));
  await client.connect(credential());
  kit.emit({ type: 'connection', state: 'kickedOffline' });
  kit.deliver(received('late', paid(1)));
  // The kick is heard as "disconnected", and "late", delivered after it, isn't heard at all.
  expect(heard).toEqual(['disconnected']);
  expect(login.onSessionInvalidated).toHaveBeenCalledExactlyOnceWith(credential(), 'kickedOffline');
  await expect(client.connect(credential())).rejects.toThrow(CHANGED);
});

test('what it sends, or keeps as failed, comes back under the same key', async () => {
  const thread: TencentNativeMessage[] = [];
  const { client, first, letters, lastCall } = await connected(thread);
  const sent = await client.sendTextMessage({
    conversationId: first,
    text: 'Hello',
    attributes: { em_ignore_notification: true },
  });
  expect(lastCall()).toMatchObject(['sendText', { conversationId: PEER, suppressPush: true }]);
  const failed = await client.insertLocalFailedTextMessage({
    conversationId: letters,
    text: 'Hi',
    clientMessageId: uuid(5),
    errorCode: 'BLOCKED',
  });
  expect(failed.status).toBe('failed');

  // Puts both messages into the history with the attributes that the client wrote, which are what
  // sorts them to their keys below.
  thread.push(
    received('sent', sent.attributes, SENT),
    received('failed', failed.attributes, { ...SENT, status: 'failed' }),
  );
  const pages = await Promise.all(
    [first, letters].map((key) => client.fetchLocalMessages(key, { pageSize: 5 })),
  );
  expect(pages.map(({ messages }) => idsOf(messages))).toEqual([['sent'], ['failed']]);
  await expect(
    client.sendTextMessage({ conversationId: letters, text: 'Hi', attributes: direct(9) }),
  ).rejects.toThrow('TENCENT_CONVERSATION_BINDING_MISMATCH');
});

test('holds direct messages for the first subscriber, and takes being in a group already as joined', async () => {
  const { kit, client } = await connected();
  // Nobody listens yet and no binding is registered for this conversation, so the message is held
  // and later carries the peer's id in place of a key.
  kit.deliver(received('early', direct(9)));
  const onMessages = vi.fn();
  client.subscribeToIncomingMessages({ onMessages });
  expect(onMessages.mock.calls).toMatchObject([[[{ id: 'early', conversationId: PEER }]]]);

  // Both calls fail with the same code. Joining accepts it, while leaving passes it on unchanged,
  // since each tolerates a code of its own.
  kit.callCommunicationAPI.mockRejectedValue({ code: 10_013 });
  await client.joinGroup('room');
  await expect(client.quitGroup('room')).rejects.toEqual({ code: 10_013 });
});
