/*
 * Pins down the compact and the full display form of chart terms, each with a table of text,
 * locale and expected result.
 */
import { expect, it } from 'vitest';
import { localizeBaziCompactDisplayText } from './compact-form';
import { localizeBaziDisplayText } from './full-form';

// Capitals and spaces count: Jia becomes Ji but jia becomes Jia, and 初5 loses the word for day
// that 初 5 keeps.
it.each([
  ['甲子', 'en', 'JiZi'],
  ['甲子', 'vi', 'GiáTý'],
  ['Geng Shen', 'ms', 'GeSh'],
  ['Jia', 'en', 'Ji'],
  ['jia', 'en', 'Jia'],
  ['初5', 'en', '5'],
  ['初 5', 'en', 'Day 5'],
  ['初Ngày 12', 'km', 'ថ្ងៃទី ១២'],
  ['Seven Killings', 'id', '7P'],
  ['Seven Killings', undefined, 'SK'],
  ['伤官配印格', 'zh-CN', '伤官配'],
])('shortens %s in %s', (term, locale, short) => {
  expect(localizeBaziCompactDisplayText(term, locale)).toBe(short);
});

// 甲乙 is two stems without a branch, so it isn't written out as a pillar.
it.each([
  ['1990年5月3日 8时5分', 'en', '1990-05-03 08:05'],
  ['1990年5月3日 8时5分', 'zh-CN', '1990年5月3日 8时5分'],
  ['3年4个月12天起运', 'vi', 'Khởi vận sau 3 năm 4 tháng 12 ngày'],
  ['正官格', 'en', 'Proper Authority Pattern'],
  ['甲乙', 'en', '甲乙'],
  ['day master chart', 'en', 'Self chart'],
])('writes out %s in %s', (term, locale, whole) => {
  expect(localizeBaziDisplayText(term, locale)).toBe(whole);
});
