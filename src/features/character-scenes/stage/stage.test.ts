/*
 * Checks that `fitStage` takes the smaller of the two ratios, and that `toStagePoint` brings the
 * middle of each of the four rooms to the middle of the stage, (187.5, 406).
 */
import { expect, it } from 'vitest';
import { fitStage, STAGE, toStagePoint } from './stage';

it.each([
  ['its own size', { width: 375, height: 812 }, 1, { x: 0, y: 0 }],
  ['a wide room', { width: 750, height: 812 }, 1, { x: -187.5, y: 0 }],
  ['a large room', { width: 750, height: 1624 }, 2, { x: 0, y: 0 }],
  ['a low room', { width: 375, height: 406 }, 0.5, { x: -187.5, y: 0 }],
])('stands whole and in the middle of %s', (_, room, scale, corner) => {
  const fit = fitStage(room, STAGE);
  expect(fit.scale).toBe(scale);
  expect(toStagePoint(fit, 0, 0)).toEqual(corner);
  expect(toStagePoint(fit, room.width / 2, room.height / 2)).toEqual({ x: 187.5, y: 406 });
});
