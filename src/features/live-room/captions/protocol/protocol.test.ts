/*
 * Pins down which messages the decoder lets through and how the map of readers fills, refuses and
 * forgets. The decoder gets whole messages with the envelope as a JSON string, and must return
 * either an equal envelope or null. The reader tests pass the time in as plain numbers, so the
 * limits are met to the millisecond without fake timers.
 */
import { expect, test, vi } from 'vitest';
import { decodeCaptionMessage } from './decode-message';
import { noteAnnouncement, pruneReaders, type Readers } from './readers';

// Vitest hoists this above the imports, so modules that load the bridge through them get the
// testing module instead.
vi.mock('@/platform/live-bridge', () => import('@/features/live-kit/testing/native'));

const segment = {
  v: 1,
  kind: 'segment',
  liveId: 'live',
  taskId: 't',
  segmentId: 's',
  speakerUserId: 'guest',
  speakerName: 'Mali',
  sourceLanguage: 'th-TH',
  sourceText: 'ใช่',
  translations: { 'en-US': 'Yes' },
  timestamp: 1,
  isCompleted: true,
};
const language = { v: 1, kind: 'language', liveId: 'live', userId: 'ploy', language: 'th-TH', sentAt: 5 };
const state = {
  v: 1,
  kind: 'control',
  action: 'state',
  liveId: 'live',
  enabled: true,
  revision: 1,
  sentAt: 1,
};

test.each([
  ['a sentence from the host', segment, 'host', true],
  ['a sentence from anybody else', segment, 'guest', false],
  ['a sentence of another room', { ...segment, liveId: 'other' }, 'host', false],
  ['a sentence with something more', { ...segment, more: 1 }, 'host', false],
  ['the state from a viewer', state, 'ploy', false],
  ['a viewer’s own language', language, 'ploy', true],
  ['somebody else’s language', language, 'ben', false],
])('%s', (_what, envelope, userID, isAccepted) => {
  // Each row is decoded twice: under another business ID even an acceptable envelope must give
  // null.
  const message = { businessID: 'orlavo.live-caption', sender: { userID }, data: JSON.stringify(envelope) };
  expect(decodeCaptionMessage(message, 'live', 'host')).toEqual(isAccepted ? envelope : null);
  expect(decodeCaptionMessage({ ...message, businessID: 'other' }, 'live', 'host')).toBeNull();
});

// The number is the last age at which the reader stays, because both limits compare with `>`: at
// 30,000 ms an unseen reader is kept, at 30,001 forgotten. Presence only stretches this to
// 120,000.
test.each([
  ['never seen', false, 30_000],
  ['present', true, 120_000],
])('a reader who was %s is forgotten in time', (_who, isPresent, keptMs) => {
  const announcement = { ...language, v: 1, kind: 'language', language: 'th-TH' } as const;
  const readers = noteAnnouncement(new Map(), announcement, 0);
  const present = new Set(isPresent ? ['ploy'] : []);
  expect(pruneReaders(readers, present, keptMs).has('ploy')).toBe(true);
  expect(pruneReaders(readers, present, keptMs + 1).has('ploy')).toBe(false);
});

test('a room full of readers takes no more, but still hears those it knows', () => {
  const from = (userId: string, sentAt: number) =>
    ({ v: 1, kind: 'demand', liveId: 'live', userId, language: 'th-TH', enabled: true, sentAt }) as const;
  // With 256 readers the map is full. A stranger gets the very same map back, and so does u0 when
  // it repeats time 1; its time 2 is newer, so that change is still taken.
  let readers: Readers = new Map();
  for (let count = 0; count < 256; count++) readers = noteAnnouncement(readers, from(`u${count}`, 1), 0);
  expect(noteAnnouncement(readers, from('late', 1), 0)).toBe(readers);
  expect(noteAnnouncement(readers, from('u0', 1), 0)).toBe(readers);
  expect(noteAnnouncement(readers, { ...from('u0', 2), enabled: false }, 0).get('u0')?.wantsCaptions).toBe(
    false,
  );
});
