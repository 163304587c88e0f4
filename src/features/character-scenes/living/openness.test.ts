import { expect, it } from 'vitest';
import { opennessAfter } from './openness';

it('shuts the eyes quickly and opens them slowly', () => {
  const moments = [-1, 0, 0.075, 0.15, 0.17, 0.325, 0.475, 3];
  const openness = moments.map((seconds) => Number(opennessAfter(seconds).toFixed(3)));
  expect(openness).toEqual([1, 1, 0.5, 0, 0, 0.5, 1, 1]);
});
