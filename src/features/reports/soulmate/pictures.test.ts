import { expect, it } from 'vitest';
import { gradientLine } from './gradient-line';
import { decodeImageDataUri } from './portrait/decode-image-data-uri';

it.each([
  ['data:image/jpeg;base64,/9j/', [255, 216, 255]],
  ['data:image/png;base64,iVBORw0KGgo=', [137, 80, 78, 71, 13, 10, 26, 10]],
  ['data:image/png;base64,/9j/', null],
  ['data:image/jpeg;base64,/9j/A===', null],
  ['data:image/jpeg;base64,/9j/A', null],
  [undefined, null],
])('decodes %s', (uri, bytes) => {
  expect(decodeImageDataUri(uri)).toEqual(bytes && Uint8Array.from(bytes));
});

it.each([
  [90, 200, 100, [0, 0.5, 1, 0.5]],
  [45, 100, 100, [0, 1, 1, 0]],
  [139, 0, 0, [0.5, 0, 0.5, 1]],
])('lays a gradient of %d degrees over %d by %d', (angle, width, height, ends) => {
  const { start, end } = gradientLine(angle, width, height);
  expect([start.x, start.y, end.x, end.y]).toEqual(ends.map((value) => expect.closeTo(value)));
});
