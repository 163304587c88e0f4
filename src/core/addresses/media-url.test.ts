/*
 * Checks that a chosen picture keeps its address only on a known host or on the device, with the
 * sandbox's media host rewritten to the local server.
 */
import { expect, it } from 'vitest';
import { resolvePictureUrl } from './media-url';

const NOWHERE = 'data:,';

// A stranger's server would learn of everybody who sees the picture.
it.each([
  ['https://media.orlavo.example/people/mei.webp', 'http://localhost/media/people/mei.webp'],
  ['https://lh3.googleusercontent.com/a/me=s96-c', 'https://lh3.googleusercontent.com/a/me=s96-c'],
  ['blob:http://localhost/just-picked', 'blob:http://localhost/just-picked'],
  ['https://elsewhere.example/seen-by', NOWHERE],
  ['https://media.orlavo.example@elsewhere.example/seen-by', NOWHERE],
  ['https://media.orlavo.example.elsewhere.example/seen-by', NOWHERE],
  ['//elsewhere.example/seen-by', NOWHERE],
])('fetches a picture that somebody has chosen only from where uploads lie: %s', (url, address) => {
  // Two addresses merely begin like the media host, so a comparison of the beginning alone could
  // let them through.
  expect(resolvePictureUrl(url)).toBe(address);
});
