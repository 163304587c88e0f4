/*
 * Checks that spelling variants find their category, while missing or unknown names, even
 * "toString", fall back to "recommend".
 */
import { expect, test } from 'vitest';
import { normalizeRoomDisplayCategory } from './room-categories';

test.each([
  ['Voice-Chat', 'voiceChat'],
  [' VOICE_CHAT ', 'voiceChat'],
  ['karaoke', 'karaoke'],
  ['toString', 'recommend'],
  [undefined, 'recommend'],
])('reads the category %s', (value, category) => {
  expect(normalizeRoomDisplayCategory(value)).toBe(category);
});
