/*
 * Checks the padding and margin that roomAbove returns for a Thai and a Latin text.
 */
import { expect, it } from 'vitest';
import { roomAbove } from './room-for-marks';

it('makes room above Thai marks alone, and moves nothing for it', () => {
  const style = { fontSize: 20, lineHeight: 28, marginTop: 4 };
  const { paddingTop, marginTop } = roomAbove('เริ่มที่นี่', style);
  // Letters of size 20 reach 37, which is 9 more than the line height.
  expect(paddingTop).toBeGreaterThanOrEqual(9);
  expect(Number(paddingTop) + Number(marginTop)).toBeCloseTo(4);
  expect(roomAbove('Start here', style)).toEqual({});
});
