import { readFileSync } from 'node:fs';
import { deflateRawSync, deflateSync, inflateSync } from 'node:zlib';
import { expect, test } from 'vitest';
import { inflate } from './inflate';
import { readMovie } from './read-movie';

const lotus = readFileSync(new URL('../../../../sandbox/live-hub/media/effects/lotus.svga', import.meta.url));

test.each([
  ['stored', { level: 0 }],
  ['with the usual codes', { strategy: 4 }],
  ['with codes of its own', { level: 9 }],
])('unpacks what is packed %s', (_, options) => {
  const bytes = Uint8Array.from(inflateSync(lotus));
  expect(Buffer.compare(inflate(deflateSync(bytes, options)), bytes)).toBe(0);
});

test('refuses data that ends too early', () => {
  expect(() => inflate(lotus.subarray(0, 500))).toThrow('too early');
  expect(() => readMovie(deflateRawSync('x'))).toThrow();
});

test('reads an animation', () => {
  const { width, height, frameCount, framesPerSecond, pictures, layers } = readMovie(lotus);
  expect([width, height, frameCount, framesPerSecond]).toEqual([375, 667, 60, 20]);
  expect(pictures.get('gift')).toMatch(/^data:image\/png;base64,iVBOR/);
  expect(layers).toHaveLength(12);
  expect(layers.at(-1)?.frames[30]).toMatchObject({ opacity: 1, width: 256, height: 256 });
});
