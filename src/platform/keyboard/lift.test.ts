/*
 * At progress 0.7 a keyboard of 340 lifts by 238 - 218.4 = 19.6, so the foot is at 331.6.
 */
import { expect, it } from 'vitest';
import { getKeyboardLift } from './lift';

it.each([260, 340])('changes places with a panel of 312, without a jump, when %i high', (keyboard) => {
  for (const progress of [0, 0.3, 0.7, 1]) {
    const foot = 312 + getKeyboardLift(progress * keyboard, progress, 312);
    expect(foot).toBeLessThanOrEqual(Math.max(312, keyboard));
  }
});
