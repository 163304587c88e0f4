/*
 * Pins how a raw category is read, and the order of the navigation tabs.
 */
import { expect, test } from 'vitest';
import { normalizeRoomDisplayCategory, PARTY_NAVIGATION_CATEGORIES } from './party-categories';

// Capitals, separators and outer spaces don't matter. 'karaoke' is accepted although it has no
// tab, and 'toString' must not be found as an inherited member of an object.
test.each([
  ['Voice-Chat', 'voiceChat'],
  [' VOICE_CHAT ', 'voiceChat'],
  ['karaoke', 'karaoke'],
  ['toString', 'recommend'],
  [undefined, 'recommend'],
])('reads the category %s', (value, category) => {
  expect(normalizeRoomDisplayCategory(value)).toBe(category);
});

test('has the masters between the rooms', () => {
  expect(PARTY_NAVIGATION_CATEGORIES.map(({ id }) => id).join()).toBe(
    'recommend,love,mood,master,fortune,chill,voiceChat,life',
  );
});
