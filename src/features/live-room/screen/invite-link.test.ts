/*
 * Checks that an invite link is built from trimmed parts, with its slashes encoded, and that a
 * blank session ID is refused.
 */
import { expect, test } from 'vitest';
import { createBusinessLiveInviteLink } from './invite-link';

test('leads into one session of a room', () => {
  expect(createBusinessLiveInviteLink(' https://web.example// ', 'r1', ' s9 ')).toBe(
    'https://web.example/deeplink?g=live%2Fr1%2Fs9',
  );
  expect(() => createBusinessLiveInviteLink('https://web.example', 'r1', ' ')).toThrow('requires');
});
