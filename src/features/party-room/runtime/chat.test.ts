/*
 * Tests the chat list through the real store: each case calls the chat functions and compares the
 * ids and statuses that are left.
 */
import { beforeEach, expect, test } from 'vitest';
import {
  appendVoiceRoomChatMessages,
  clearVoiceRoomChatMessages,
  markVoiceRoomChatMessageFailed,
  replaceVoiceRoomChatMessage,
} from './chat';
import { clearActiveVoiceRoom } from './room';
import { useVoiceRoomRuntimeStore, type VoiceRoomChatMessage } from './room-state';

const message = (id: string, rest: Partial<VoiceRoomChatMessage> = {}): VoiceRoomChatMessage => ({
  id,
  sender: 'self',
  senderName: 'Lin',
  senderAvatarUrl: null,
  senderUserId: 'lin',
  text: 'Hello',
  status: 'sent',
  timestamp: 1000,
  ...rest,
});

const shown = () =>
  useVoiceRoomRuntimeStore.getState().chatMessages.map(({ id, status }) => `${id} ${status}`);

const pending = message('pending-1', { clientMessageId: 'pending-1', status: 'sending' });

// The store is shared by the whole module, so messages and the clearing time of one test would
// otherwise reach the next.
beforeEach(() => clearActiveVoiceRoom());

test('shows a sent message once, whichever of its copies comes first', () => {
  const sent = message('im1', { clientMessageId: 'pending-1' });
  appendVoiceRoomChatMessages([pending]);
  // This copy is itself still sending, so the pending message stays in its place.
  appendVoiceRoomChatMessages([message('im1', { clientMessageId: 'pending-1', status: 'sending' })]);
  expect(shown()).toEqual(['pending-1 sending']);

  appendVoiceRoomChatMessages([sent]);
  // The pending message is already gone, but im1 is held, so the same message is merged onto
  // itself. The failure that follows finds no pending-1 and changes nothing.
  replaceVoiceRoomChatMessage('pending-1', sent);
  markVoiceRoomChatMessageFailed('pending-1');
  expect(shown()).toEqual(['im1 sent']);

  // Nobody else can write over it.
  appendVoiceRoomChatMessages([
    message('im2', { clientMessageId: 'pending-1', sender: 'peer', senderUserId: 'mali' }),
  ]);
  expect(shown()).toEqual(['im1 sent', 'im2 sent']);
});

test('never brings back what was cleared', () => {
  appendVoiceRoomChatMessages([message('im1'), pending]);
  // Removes im1, whose time is 1000, and the pending message. Afterwards im1 is refused, im3 at
  // 2001 gets in, and im2 finds neither of its ids in the list. The clearing at 1500 is earlier
  // than this one and is ignored.
  clearVoiceRoomChatMessages(2000);
  appendVoiceRoomChatMessages([message('im1'), message('im3', { timestamp: 2001 })]);
  replaceVoiceRoomChatMessage('pending-1', message('im2'));
  clearVoiceRoomChatMessages(1500);
  expect(shown()).toEqual(['im3 sent']);
});

test('keeps the newest thirty, by their time', () => {
  const messages = Array.from({ length: 31 }, (_, index) =>
    message(`im${index}`, { timestamp: index, text: `${index}` }),
  );
  // Handed over newest first, so the order must come from the timestamps. Of the times 0 to 30,
  // the message at 0 is the one that falls out.
  appendVoiceRoomChatMessages(messages.reverse());
  expect(shown()).toHaveLength(30);
  expect(shown()[0]).toBe('im1 sent');
});
