/*
 * Pins text and verdict around the limits. The verdict uses the unrounded delay, so 100.4 reads
 * "100ms" and is still bad.
 */
import { expect, test } from 'vitest';
import { describeDelay, describeLoss } from './network-quality';

test.each([
  [describeDelay(undefined), '—', null],
  [describeDelay(100), '100ms', false],
  [describeDelay(100.4), '100ms', true],
  [describeDelay(100.5), '101ms', true],
  [describeLoss(0), '0.0%', false],
  [describeLoss(0.1), '10.0%', false],
  [describeLoss(0.11), '11.0%', true],
  [describeLoss(1), '100.0%', true],
  [describeLoss(1.5), '1.5%', false],
])('%j', (quality, text, isBad) => {
  expect(quality).toEqual({ text, isBad });
});
