/*
 * Tests the message sender without a server or a store. createSender supplies working ports that
 * note what the sender does with its lines, its notices and the draft, and each test replaces just
 * the ports that it wants to behave differently.
 */
import { expect, test, vi } from 'vitest';
import type { VoiceRoomChatMessage } from '../runtime/room-state';
import { roomEnvelope } from '../testing/room';
import { createMessageSender, type MessageSenderPorts } from './create-message-sender';

function createSender(ports: Partial<MessageSenderPorts> = {}) {
  // Holds the latest status under the id by which the sender names a line. The answer from send
  // carries the id 'im1', but replace is called with the pending id, so that one stays the key.
  const lines = new Map<string, VoiceRoomChatMessage['status']>();
  const notices: string[] = [];
  const restoreDraft = vi.fn();
  const send = createMessageSender({
    getChat: () => roomEnvelope().chat,
    isChatHidden: () => false,
    getProfile: () => ({ name: 'Lin' }),
    isChatMuted: () => false,
    refreshChatMuted: async () => false,
    send: async (_chat, text, id) => ({
      id: 'im1',
      clientMessageId: id,
      sender: 'self',
      senderName: 'Lin',
      senderAvatarUrl: null,
      senderUserId: 'guest',
      text,
      status: 'sent',
      timestamp: 1,
    }),
    append: ([line]) => line && lines.set(line.id, line.status),
    replace: (id, line) => lines.set(id, line.status),
    markFailed: (id) => lines.set(id, 'failed'),
    takeDraft: () => restoreDraft,
    onSending: () => {},
    showNotice: (notice) => notices.push(notice),
    onFailure: () => {},
    ...ports,
  });
  return { send, lines, notices, restoreDraft };
}

test('shows a message under an id of its own until it is sent', async () => {
  const { send, lines } = createSender();
  const sending = send(' Hello ');
  // The first call has set its flag before it first waits, so this second one is dropped and
  // leaves no line.
  void send('too soon');
  await sending;
  expect([...lines.keys()]).toEqual([expect.stringMatching(/^pending-\d+-[0-9a-z]{6}$/)]);
  expect([...lines.values()]).toEqual(['sent']);
});

test('gives a text back that didn’t arrive, and says why', async () => {
  // The last known state says not muted, so the message goes out and send rejects. Only the
  // question asked afterwards answers true, which makes the notice 'muted'.
  const failed = createSender({
    send: () => Promise.reject(new Error('lost')),
    refreshChatMuted: async () => true,
  });
  await failed.send('Hello');
  expect([...failed.lines.values()]).toEqual(['failed']);
  expect(failed.restoreDraft).toHaveBeenCalledWith('Hello');
  expect(failed.notices).toEqual(['muted']);

  // The chat isn't ready, so the sender stops before it appends a line, and with no mute to report
  // the notice is 'connecting'.
  const early = createSender({ getChat: () => ({ status: 'deferred', chatRoomId: 'group-1' }) });
  await early.send('Hello');
  // Blank text ends the call at once, which is why there is still only one notice below.
  await early.send('  ');
  expect(early.lines.size).toBe(0);
  expect(early.notices).toEqual(['connecting']);
});
