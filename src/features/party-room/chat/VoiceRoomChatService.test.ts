/*
 * Drives the voice room chat service against a fake messaging client that keeps joined groups in a
 * set. The tests change the signed-in owner, make single client calls fail and play incoming
 * messages by hand, then look at the set, the lease state and what listeners heard. Together they
 * cover overlapping connects, a changed sign-in, failed quits and how senders are named.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { systemClock } from '@/core/time/clock';
import type { TencentChatMessage } from '@/features/chat-client/public/chat-message';
import { type ChatClient, type ReadyVoiceRoomChat, VoiceRoomChatService } from './VoiceRoomChatService';

const chatOf = (chatRoomId: string): ReadyVoiceRoomChat => ({
  status: 'ready',
  chatRoomId,
  chatUserId: 'lin',
  conversationId: chatRoomId,
  credentials: { sdkAppId: 1, userId: 'lin', userSig: 's', expiresAt: 1 },
  canSend: true,
});
const [A, B] = [chatOf('a'), chatOf('b')];

const message = (parts: Partial<TencentChatMessage>): TencentChatMessage => ({
  id: 'm',
  conversationId: 'a',
  from: 'chen',
  to: 'a',
  type: 'text',
  text: 'Hello',
  attributes: {},
  timestamp: 5,
  direction: 'receive',
  status: 'sent',
  ...parts,
});

const groups = new Set<string>();
const owner = { userId: 'lin', accessToken: 'token', name: 'Lin', avatarUrl: 'https://lin' };
/**
 * Caught from the latest `subscribe`, so that a test can play incoming messages itself.
 */
let deliver: Parameters<ChatClient['subscribe']>[0]['onMessages'];
let invalidate: () => void;
/**
 * Shared by the tests and not reset between them, so a `…Once` behaviour has to be used up in the
 * test that sets it.
 */
const client = {
  connect: vi.fn(async () => {}),
  joinGroup: async (id: string) => void groups.add(id),
  quitGroup: vi.fn(async (id: string) => void groups.delete(id)),
  // Answers true throughout, so a false from the service comes from its own check of the lease and
  // owner.
  isConnected: async () => true,
  subscribe: (subscription: Parameters<ChatClient['subscribe']>[0]) => {
    deliver = subscription.onMessages;
    return () => {};
  },
  fetchHistory: vi.fn(async () => ({ cursor: null, messages: [message({})] })),
  sendTextMessage: vi.fn(async ({ text, attributes }) =>
    message({ text, attributes, direction: 'send', from: 'lin' }),
  ),
};
let service: VoiceRoomChatService;

beforeEach(() => {
  groups.clear();
  owner.accessToken = 'token';
  service = new VoiceRoomChatService({
    clock: systemClock,
    // A copy, because the service holds on to the owner it gets. Handing out `owner` itself would
    // change the held lease's token along with the current one, and the two would match whatever a
    // test did.
    getOwner: () => ({ ...owner }),
    loadMessaging: async () => ({
      getTencentMasterChatClient: () => client as unknown as ChatClient,
      subscribeTencentCommunicationRecovery: (_userId, listener) => {
        invalidate = listener;
        return () => {};
      },
    }),
  });
});

it('ends up in the last group that was asked for, whatever was still under way', async () => {
  // The second call raises the generation before the first one's queued step runs, so A is skipped
  // without being joined.
  await Promise.all([service.connect(A), service.connect(B)]);
  expect([...groups]).toEqual(['b']);
  // B is held by now, so leaving A does nothing.
  await service.disconnect(A);
  expect([...groups]).toEqual(['b']);
  await service.connect(A);
  expect([...groups]).toEqual(['a']);

  // The user leaves while the group is being joined.
  await service.disconnect(A);
  // Not awaited: `disconnect` queues its step behind the running connect, and waiting for it from
  // inside that connect would block both.
  client.connect.mockImplementationOnce(async () => void service.disconnect(B));
  await service.connect(B);
  expect([...groups]).toEqual([]);
  expect(service.getLeaseState()).toBeNull();
});

it('serves only the sign-in that it was connected for', async () => {
  const states: string[] = [];
  service.subscribeToLeaseState((state) => states.push(state));
  await service.connect(A);
  // Plays the recovery signal. Listeners hear of it, but the lease stays in place.
  invalidate();
  expect(states).toEqual(['active']);

  // The request starts under the old token, which changes before the answer is in. The check after
  // the await then rejects the page.
  const page = service.fetchHistory(A, { cursor: null, pageSize: 20 });
  owner.accessToken = 'refreshed';
  await expect(page).rejects.toThrow('revoked');
  await expect(service.sendTextMessage(A, 'Hi')).rejects.toThrow('revoked');
  expect(await service.isConnected()).toBe(false);
  await service.disconnect(A);
  // The lease is gone, but no quit was sent for a sign-in that no longer holds, so the fake still
  // lists the group.
  expect([...groups]).toEqual(['a']);

  await service.connect(A);
  expect(await service.isConnected()).toBe(true);
});

it('fails to leave a group only while its user is signed in', async () => {
  await service.connect(A);
  client.quitGroup.mockRejectedValueOnce(new Error('down'));
  await expect(service.disconnect(A)).rejects.toThrow('down');

  // Works after the failed quit because the queue carries on past a rejected step.
  await service.connect(A);
  // The token goes before the error is thrown, so `disconnect` finds another owner and swallows
  // the failure.
  client.quitGroup.mockImplementationOnce(async () => {
    owner.accessToken = '';
    throw new Error('signed out');
  });
  await service.disconnect(A);
});

it('takes nothing that a message says of its sender', async () => {
  await service.connect(A);
  const heard: unknown[] = [];
  service.subscribe(A, { onMessages: (messages) => heard.push(...messages) });
  const claimed = {
    voiceRoomSenderUserId: 'host',
    voiceRoomSenderName: 'ORLAVO Support',
    voiceRoomSenderAvatarUrl: 'https://elsewhere/seen-by',
    senderName: 'ORLAVO Support',
    voiceRoomClientMessageId: ' c ',
  };
  // The first message claims another name, id and avatar, of which nothing survives but the
  // trimmed client message id. The second comes from the user's own id and takes the current
  // profile's name instead of the old one it carries.
  deliver([
    message({ attributes: claimed }),
    message({ from: 'lin', attributes: { voiceRoomSenderName: 'Old name' } }),
  ]);
  expect(heard).toMatchObject([
    { sender: 'peer', senderUserId: 'chen', senderName: null, senderAvatarUrl: null, clientMessageId: 'c' },
    { sender: 'peer', senderUserId: 'lin', senderName: 'Lin', senderAvatarUrl: 'https://lin' },
  ]);

  const sent = await service.sendTextMessage(A, 'Hi', 'pending-1');
  expect(sent).toMatchObject({ sender: 'self', clientMessageId: 'pending-1', senderName: 'Lin' });
  // The attributes are still sent along, though the receiving side above doesn't go by them.
  expect(client.sendTextMessage.mock.lastCall?.[0].attributes).toEqual({
    voiceRoomSenderName: 'Lin',
    voiceRoomSenderAvatarUrl: 'https://lin',
    voiceRoomSenderUserId: 'lin',
    voiceRoomClientMessageId: 'pending-1',
  });
});
