/*
 * Pins the order of the navigation tabs, with MASTER in fourth place.
 */
import { expect, test } from 'vitest';
import { PARTY_NAVIGATION_CATEGORIES } from './party-categories';

test('has the masters between the rooms', () => {
  expect(PARTY_NAVIGATION_CATEGORIES.map(({ id }) => id).join()).toBe(
    'recommend,love,mood,master,fortune,chill,voiceChat,life',
  );
});
