/*
 * Runs the message sender against ports held in memory: a map of lines with their status, a list
 * of notices and a spy that restores the draft. By default everything succeeds, and each test
 * replaces only the ports it is about. The cases cover the pending id, the timestamp, a failed
 * send and the second look at a mute.
 */
import { expect, test, vi } from 'vitest';
import { learnServerTime } from '@/core/time/server-time';
import type { VoiceRoomChatMessage } from '../../runtime/room-state';
import { READY_CHAT } from '../../testing/upkeep';
import type { WhyNotWrite } from '../writing';
import { createMessageSender, type MessageSenderPorts } from './create-message-sender';

const DAY_MS = 86_400_000;

function createSender(ports: Partial<MessageSenderPorts> = {}) {
  const lines = new Map<string, VoiceRoomChatMessage['status']>();
  const notices: string[] = [];
  const restoreDraft = vi.fn();
  const send = createMessageSender({
    getWriting: () => ({ whyNot: null, chat: READY_CHAT }),
    refreshMute: async () => {},
    getProfile: () => ({ name: 'Lin' }),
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
    // Lines are kept by id, so a reply put in place of the pending line changes its status, while
    // one under another id would show as a second key.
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
  // The first call has run up to its wait for `send` and holds the lock, so this text is dropped
  // without a line.
  void send('too soon');
  await sending;
  expect([...lines.keys()]).toEqual([expect.stringMatching(/^pending-\d+-[0-9a-z]{6}$/)]);
  expect([...lines.values()]).toEqual(['sent']);
});

test('dates a message by the server, among whose messages it stands', async () => {
  // Puts the server a day behind the device. What was learnt outlives this sender, so the second
  // call brings it back to the present for the tests that follow.
  learnServerTime(new Date(Date.now() - DAY_MS).toUTCString());
  const dates: number[] = [];
  const { send } = createSender({ append: ([line]) => line && dates.push(line.timestamp) });
  await send('Hello');
  learnServerTime(new Date().toUTCString());
  expect(dates[0]).toBeLessThan(Date.now() - DAY_MS / 2);
});

test('gives a text back that didn’t arrive, and says why', async () => {
  let isMuted = false;
  const failed = createSender({
    // The first reading allows the text, so the send is really tried. The mute comes to light only
    // in the refresh after the failure, and the notice must be read after that.
    getWriting: () => (isMuted ? { whyNot: 'muted' } : { whyNot: null, chat: READY_CHAT }),
    send: () => Promise.reject(new Error('lost')),
    refreshMute: async () => {
      isMuted = true;
    },
  });
  await failed.send('Hello');
  expect([...failed.lines.values()]).toEqual(['failed']);
  expect(failed.restoreDraft).toHaveBeenCalledWith('Hello');
  expect(failed.notices).toEqual(['muted']);
});

test('asks once more before it refuses a text', async () => {
  let whyNot: WhyNotWrite | null = 'muted';
  const refreshMute = vi.fn(async () => {});
  const { send, lines, notices } = createSender({
    getWriting: () => (whyNot ? { whyNot } : { whyNot, chat: READY_CHAT }),
    refreshMute,
  });
  // Blank text returns before the server is asked.
  await send('  ');
  expect(refreshMute).not.toHaveBeenCalled();
  await send('Hello');
  expect(notices).toEqual(['muted']);
  refreshMute.mockImplementation(async () => {
    whyNot = null;
  });
  // It is still muted when this call begins. The refresh lifts that, the second reading finds the
  // chat, and the count of notices stays at one.
  await send('Hello');
  expect(notices).toHaveLength(1);
  expect([...lines.values()]).toEqual(['sent']);
});
