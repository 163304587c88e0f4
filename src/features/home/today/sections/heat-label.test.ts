/*
 * Pins the labels of one question at three places, two of them with tenths.
 */
import { expect, it } from 'vitest';
import { resolveAiQuestionHeatLabel } from './heat-label';

it('writes tenths below ten thousand only', () => {
  expect([0, 1, 2].map((index) => resolveAiQuestionHeatLabel('abc', index))).toEqual(['5.3K', '9.1K', '11K']);
});
