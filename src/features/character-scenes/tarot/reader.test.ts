import { expect, it } from 'vitest';
import { hairSwing, moveReader, RESTING_READER } from './reader';

it('turns her eyes to the finger by and by', () => {
  const finger = { x: 400, y: 332, down: true };
  const soon = moveReader(RESTING_READER, 0.016, finger);
  expect(soon.gaze.x).toBeCloseTo(0.2, 2);
  expect(moveReader(soon, 2, finger).gaze.x).toBeCloseTo(1);
});

it('keeps her hair in place however wildly the finger moves', () => {
  let reader = RESTING_READER;
  for (let frame = 1; frame < 3000; frame++) {
    reader = moveReader(reader, frame * 0.04, { x: frame % 40 < 20 ? 0 : 375, y: 300, down: true });
    const { x, y } = hairSwing(reader);
    expect(Math.max(Math.abs(x), Math.abs(y))).toBeLessThanOrEqual(14);
  }
});
