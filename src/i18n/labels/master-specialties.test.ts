/*
 * Checks that a specialty is recognised by key or English name, and that an unknown one is shown
 * unchanged.
 */
import { expect, test } from 'vitest';
import { formatMasterSpecialtyLabel, getMasterSpecialtyKey } from './master-specialties';

// Case, spaces and signs are ignored, but the rest must match whole: "I Ching" becomes "iching",
// which is not "ching".
test.each([
  ['Five Elements', 'wuxing'],
  [' five_elements ', 'wuxing'],
  ['colorPsych', 'colorPsych'],
  ['Ching', 'yijing'],
  ['I Ching', null],
  ['塔罗', null],
])('%s is the specialty %s', (value, key) => {
  expect(getMasterSpecialtyKey(value)).toBe(key);
});

test('shows a specialty as it came when there is no word for it', () => {
  // Returns the key itself when it has no word, which formatMasterSpecialtyLabel takes as a
  // missing translation.
  const translate = (key: string) => (key === 'skills.tarot' ? '塔罗' : key);
  expect(formatMasterSpecialtyLabel(translate, 'TAROT')).toBe('塔罗');
  expect(formatMasterSpecialtyLabel(translate, 'Feng Shui')).toBe('Feng Shui');
  expect(formatMasterSpecialtyLabel(translate, '占星')).toBe('占星');
});
