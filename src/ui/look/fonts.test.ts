/*
 * Checks the choice of a face and of a line height against tables of texts.
 */
import { expect, it } from 'vitest';
import { getScriptAwareFontFamily, getVietnameseLineHeight } from './fonts';

// One Thai letter is enough for the Thai face. The weight '800' matches no rule and gives regular.
// A chart kind may have spaces around it, but its case must match.
it.each([
  ['ดวงชะตา', 'Poppins_700Bold', undefined, 'IBMPlexSansThai_700Bold'],
  ['ดวงชะตา', 'Poppins_600SemiBold', undefined, 'IBMPlexSansThai_600SemiBold'],
  ['12 ด', undefined, 500, 'IBMPlexSansThai_500Medium'],
  ['ดวงชะตา', undefined, '800', 'IBMPlexSansThai_400Regular'],
  [' Solar Arc ', undefined, 'bold', 'Poppins_700Bold'],
  ['solar arc', 'Oswald_700Bold', undefined, undefined],
  ['My Solar Arc', undefined, undefined, undefined],
])('sets %j of the face %s and the weight %s in %s', (text, face, weight, expected) => {
  expect(getScriptAwareFontFamily(text, face, weight)).toBe(expected);
});

// 17 * 1.5 = 25.5 rounds up to 26, and 18 * 1.25 = 22.5 to 23.
it.each([
  ['Tiếng Việt', 17, undefined, 26],
  ['Tiếng Việt', 17, 20, 26],
  ['Tiếng Việt', 17, 30, undefined],
  ['Tiếng Việt', 18, undefined, 23],
  ['Đ', 11, undefined, 17],
  ['Bahasa Melayu', 17, undefined, undefined],
])('gives %j of size %d and line height %s the line height %s', (text, size, lineHeight, expected) => {
  expect(getVietnameseLineHeight(text, size, lineHeight)).toBe(expected);
});
