/*
 * Checks the two pure steps between a room's stored messages and the rows on screen: turning one
 * message into a row, and leaving out messages that fall into a window in which their sender was
 * hidden. Both tests start from one complete message and override a few fields, so each case
 * spells out only what matters to it.
 */
import { expect, test } from 'vitest';
import type { VoiceRoomChatMessage } from '../../runtime/room-state';
import { createLiveRoomChatMessageViewModel } from './chat-row';
import { filterVoiceRoomChatMessages } from './hidden-messages';

const message = (fields: Partial<VoiceRoomChatMessage>): VoiceRoomChatMessage => ({
  id: 'm1',
  sender: 'peer',
  senderName: 'Mali',
  senderAvatarUrl: null,
  senderUserId: 'mali',
  text: 'Hello',
  status: 'sent',
  timestamp: Date.parse('2026-03-01T20:00:00.000Z'),
  ...fields,
});

test('a row names its sender, and cuts long texts by letters', () => {
  const fallback = { selfName: 'Me', guestName: 'Guest' };
  const rowOf = (fields: Partial<VoiceRoomChatMessage>, translation?: string) =>
    createLiveRoomChatMessageViewModel(message(fields), fallback, translation);
  const nobody = { senderName: ' ', senderUserId: '' };

  // An emoji such as this one takes two UTF-16 units, so 150 of them have a `length` of 300 and
  // still must pass uncut.
  expect(rowOf({ text: '🔮'.repeat(150) }).text).toBe('🔮'.repeat(150));
  expect(rowOf({ text: '🔮'.repeat(151) }).text).toBe(`${'🔮'.repeat(150)}...`);
  expect(rowOf(nobody).senderName).toBe('Guest');
  expect(rowOf({ ...nobody, sender: 'self', status: 'failed' })).toMatchObject({
    senderName: 'Me',
    failed: true,
  });
  expect(rowOf({}, ' ')).not.toHaveProperty('translationText');

  const welcome = { kind: 'system', id: 'system:host-welcome:r1:me' } as const;
  // The id prefix alone isn't enough: the second case has the same id but a blank name, and
  // becomes a plain system row.
  expect(rowOf(welcome)).toMatchObject({ variant: 'host-welcome', senderUserId: 'mali' });
  expect(rowOf({ ...welcome, ...nobody }, 'Bonjour')).toMatchObject({
    variant: 'system',
    senderUserId: null,
  });
});

test('hides what a person wrote from the moment the host hid it until it may be seen again', () => {
  const at = (time: string) => message({ id: time, timestamp: Date.parse(`2026-03-01T${time}Z`) });
  const messages = [at('20:00:00'), at('20:01:00'), at('20:02:00')];
  const shown = (hiddenAt: string, visibleFrom: string | null) =>
    filterVoiceRoomChatMessages(messages, [{ userId: 'mali', hiddenAt, visibleFrom }]).map(({ id }) => id);

  // The window includes its start and excludes its end, so 20:01:00 is hidden and 20:02:00 shows.
  expect(shown('2026-03-01T20:01:00Z', '2026-03-01T20:02:00Z')).toEqual(['20:00:00', '20:02:00']);
  expect(shown('2026-03-01T20:01:00Z', null)).toEqual(['20:00:00']);
  expect(shown('soon', null)).toHaveLength(3);
  expect(shown('2026-03-01T20:01:00Z', 'later')).toHaveLength(3);
});
