/*
 * Checks readMovie against a real animation from the sandbox, and that broken input throws instead
 * of giving half a movie.
 */
import { readFileSync } from 'node:fs';
import { deflateRawSync } from 'node:zlib';
import { expect, test } from 'vitest';
import { readMovie } from './read-movie';

const lotus = readFileSync(new URL('../../../../sandbox/live-hub/media/effects/lotus.svga', import.meta.url));

test('refuses what is cut off or no animation', () => {
  expect(() => readMovie(lotus.subarray(0, 500))).toThrow();
  // Raw deflate data lacks the zlib wrapping that readMovie expects.
  expect(() => readMovie(deflateRawSync('x'))).toThrow();
});

test('reads an animation', () => {
  const { width, height, frameCount, framesPerSecond, pictures, layers } = readMovie(lotus);
  // 60 frames at 20 a second make three seconds.
  expect([width, height, frameCount, framesPerSecond]).toEqual([375, 667, 60, 20]);
  expect(pictures.get('gift')).toMatch(/^data:image\/png;base64,iVBOR/);
  expect(layers).toHaveLength(12);
  expect(layers.at(-1)?.frames[30]).toMatchObject({ opacity: 1, width: 256, height: 256 });
});
