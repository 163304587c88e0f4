/*
 * Runs the runtime with the real client registry and inbox cache, over a fake messaging kit and
 * fake server calls. Messages are delivered through the kit, and the tests then read the cached
 * previews. The token is a mutable field, so a test can end an owner's work in the middle of a
 * call.
 */
import type { TencentNativeMessage } from '@orlavo/shared-types/im';
import { QueryClient } from '@tanstack/react-query';
import { beforeEach, expect, test, vi } from 'vitest';
import { signInAs, wipeDevice } from '@/store/testing/device';
import { getPaidMasterChatPreviewKey } from '../client/conversation-key';
import { createClientRegistry } from '../client/create-client-registry';
import { readCachedMasterChatInbox } from '../sessions/inbox-cache';
import { MASTER_CHAT_SESSIONS_QUERY_KEY } from '../sessions/keys';
import { recordSession } from '../sessions/record-session';
import { credential, direct, fakeKit, listItem, ME, paid, received } from '../testing/messaging';
import { createRuntime } from './create-runtime';

const REVOKED = { code: 'MASTER_CHAT_RUNTIME_REVOKED' };
const keyOf = (session: number) => getPaidMasterChatPreviewKey(listItem(session).session);
const previewOf = (session: number) => readCachedMasterChatInbox(ME)?.previews[keyOf(session)];
/**
 * Incoming batches are handled on a promise queue that nobody returns. A zero timer fires after
 * the promise callbacks already waiting, so the queue has drained by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  wipeDevice();
  signInAs(ME);
});

function setUp(thread: TencentNativeMessage[] = []) {
  const kit = fakeKit(thread);
  const queryClient = new QueryClient();
  // The registry and the runtime read the token from here through the same function, so a change
  // reaches both at once.
  const device = { token: 'token' };
  // The session number is read back from the last twelve characters of the id, so an id ending in
  // 000000000001 gives list item 1.
  const server = {
    getSession: vi.fn(async (sessionId: string) => listItem(Number(sessionId.slice(-12)))),
    createAuth: vi.fn(async () => ({ credentials: [credential()] })),
    createAccountAuth: vi.fn(async () => credential()),
  };
  const shared = { ...server, getSessionKey: (id: string) => (id === ME ? device.token : null) };
  const logIn = vi.fn(async () => {});
  const clients = createClientRegistry({
    ...shared,
    loadSDK: async () => kit,
    loadLogin: async () => ({
      ensureTencentCommunicationSession: logIn,
      isTencentCommunicationSessionReady: () => true,
      invalidateTencentCommunicationSession() {},
    }),
    recordSession: (id, item) => recordSession(queryClient, id, item),
  });
  const receipts = { acknowledge: vi.fn(async () => {}), clear: vi.fn() };
  const runtime = createRuntime({ ...shared, clients, receipts, getUserId: () => ME });
  // Subscribes before it connects, so that a message delivered once connected finds a listener.
  function listen() {
    runtime.subscribeToMasterChatIncomingMessages(ME);
    return runtime.ensureTencentCommunicationConnected(ME, device.token);
  }
  return { kit, queryClient, device, server, logIn, clients, receipts, runtime, listen };
}

// Two calls to listen at the same time share one flight, hence the single account credential. The
// two messages of an unknown session likewise cause a single lookup.
test('looks a new consultation up once, counts each message once, and still asks for the whole list', async () => {
  const { kit, queryClient, server, receipts, listen } = setUp();
  await Promise.all([listen(), listen()]);
  expect(server.createAccountAuth).toHaveBeenCalledOnce();

  kit.deliver(received('one', paid(1)));
  kit.deliver(received('two', paid(1)));
  await settle();
  expect(server.getSession).toHaveBeenCalledOnce();
  expect(previewOf(1)).toMatchObject({ text: 'two', unreadCount: 2 });
  expect(queryClient.getQueryData(MASTER_CHAT_SESSIONS_QUERY_KEY)).toEqual({ sessions: [listItem(1)] });
  // The looked-up session is already in the query cache, yet a fetch with a stale time of 30
  // seconds still runs its query function, so one recorded session does not pass for the full
  // list.
  const list = { queryKey: MASTER_CHAT_SESSIONS_QUERY_KEY, staleTime: 30_000, queryFn: () => 'whole' };
  expect(await queryClient.fetchQuery(list)).toBe('whole');

  // The edited message changes the text only, the repeated one is skipped, and the letter goes to
  // the receipts without a preview. The unread count therefore stays at 2.
  kit.deliver(received('two', paid(1), { text: 'edited' }));
  kit.deliver(received('one', paid(1)));
  kit.deliver(received('letter', direct(1)));
  await settle();
  expect(readCachedMasterChatInbox(ME)?.previews).toEqual({
    [keyOf(1)]: { conversationId: keyOf(1), text: 'edited', timestamp: 1, unreadCount: 2 },
  });
  expect(receipts.acknowledge.mock.calls).toMatchObject([[[{ id: 'letter' }], { appSessionKey: 'token' }]]);
});

// The client is already connected when the refresh starts, so its app decides and not that of the
// first session in the list, which is in app 8.
test('refreshes the sessions of the app it is in, beside those of another, and marks one as read', async () => {
  const { kit, runtime, listen } = setUp([received('question', paid(1))]);
  await listen();
  const previews = await runtime.refreshMasterChatPreviews({
    appUserId: ME,
    sessions: [listItem(2, 8), listItem(1)],
  });
  expect(previews).toMatchObject([{ conversationId: keyOf(1), unreadCount: 1 }]);

  const { sessionId } = listItem(1).session;
  // The conversation id is deliberately a useless one: the count can only reach 0 if the key comes
  // from the session.
  await runtime.markMasterChatConversationAsRead({ appUserId: ME, conversationId: 'ignored', sessionId });
  expect(previewOf(1)?.unreadCount).toBe(0);
  expect(kit.callCommunicationAPI.mock.lastCall?.[0]).toBe('markMessagesRead');
});

// The refresh counts the question as 1. Its delivery has the same time and text and is skipped,
// while the second message shares only the time and brings the count to 2.
test('a message that a refresh has counted is not counted again when it is delivered', async () => {
  const question = received('question', paid(1));
  const { kit, runtime, listen } = setUp([question]);
  await listen();
  await runtime.refreshMasterChatPreviews({ appUserId: ME, sessions: [listItem(1)] });
  kit.deliver(question);
  kit.deliver(received('in the same moment', paid(1)));
  await settle();
  expect(previewOf(1)).toMatchObject({ text: 'in the same moment', unreadCount: 2 });
});

test('a credential that comes after the token has changed, or is for another app, connects nothing', async () => {
  const { device, server, logIn, clients, runtime } = setUp();
  await expect(clients.connectPaidMasterChatSession(ME, listItem(1, 8).session)).rejects.toThrow(
    'MASTER_CHAT_CREDENTIAL_APP_MISMATCH',
  );
  // The token changes while the credential is being fetched, so the fence has ended by the time
  // the connection could use it.
  server.createAuth.mockImplementation(async () => {
    device.token = 'next';
    return { credentials: [credential()] };
  });
  await expect(
    runtime.refreshMasterChatPreviews({ appUserId: ME, sessions: [listItem(1)] }),
  ).rejects.toMatchObject(REVOKED);
  expect(logIn).not.toHaveBeenCalled();
  // The list was stored before the connection began, and a mere change of token does not remove
  // the cached inbox.
  expect(readCachedMasterChatInbox(ME)?.sessions).toEqual([listItem(1)]);
});

test.each([[ME], [undefined]])('clearing %s ends what is under way and hears nothing more', async (user) => {
  const { kit, server, clients, runtime, listen } = setUp();
  await listen();
  const client = clients.getTencentMasterChatClient(ME);
  // The token is not the present one, so this clearing does nothing and the next message is still
  // counted.
  await runtime.clearMasterChatRuntimeForUser(ME, 'an-older-token');
  kit.deliver(received('one', paid(1)));
  await settle();
  expect(previewOf(1)?.unreadCount).toBe(1);

  // Clears in the middle of connecting, once for this user and once for everybody. The credential
  // then returns to a fence that has ended.
  server.createAccountAuth.mockImplementation(async () => {
    await runtime.clearMasterChatRuntimeForUser(user);
    return credential();
  });
  await expect(listen()).rejects.toMatchObject(REVOKED);
  kit.deliver(received('two', paid(1)));
  await settle();
  expect(readCachedMasterChatInbox(ME)).toBeNull();
  // The registry has let go of the old client and makes another when asked.
  expect(clients.getTencentMasterChatClient(ME)).not.toBe(client);
});
