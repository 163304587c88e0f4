/*
 * Checks which parts of a picture address are kept for storing. Absolute and relative addresses
 * are both covered, as they take different paths, and blank or null input gives undefined.
 */
import { expect, it } from 'vitest';
import { stripAvatarSignature } from './avatar-url';

it.each([
  [
    'https://cdn.example.com/a.png?Expires=1&v=2&Signature=abc&k=9!s400_400',
    'https://cdn.example.com/a.png?v=2&k=9',
  ],
  ['https://cdn.example.com/a.png?Expires=1&Signature=abc', 'https://cdn.example.com/a.png'],
  ['/uploads/a.png?expires=1&v=2&signature=abc&k=9', '/uploads/a.png?v=2&k=9'],
  ['/uploads/a.png?Signature=abc', '/uploads/a.png'],
  ['  ', undefined],
  [null, undefined],
])('stores %s as %s', (url, stored) => {
  expect(stripAvatarSignature(url)).toBe(stored);
});
