/*
 * Pins down the two detail formats at their edges.
 */
import { expect, test } from 'vitest';
import { formatConsultationCount, resolveOrlavoAvatarUrl } from './detail-formats';

test('cuts large counts down to their hundreds', () => {
  // 100 is still exact and 101 is the first to get a plus, while 999 falls to 900+ and never
  // rounds up.
  expect([-1, Number.NaN, 100, 101, 999].map(formatConsultationCount)).toEqual([
    '0',
    '0',
    '100',
    '100+',
    '900+',
  ]);
});

test.each([
  ['https://other.example/a.png', 'https://other.example/a.png'],
  ['https://orlavo.example/a.png', 'https://orlavo.example/a.png!s120_1'],
  ['https://orlavo.example/a.png?v=1', 'https://orlavo.example/a.png?v=1&x-oss-process=style/s120_1'],
])('asks only our own storage for a thumbnail, and only once: %s', (url, styled) => {
  expect(resolveOrlavoAvatarUrl(url)).toBe(styled);
  // Feeding the result back in must change nothing.
  expect(resolveOrlavoAvatarUrl(styled)).toBe(styled);
});
