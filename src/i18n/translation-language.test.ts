/*
 * Pins down when two texts count as the same, and which language is guessed for a message.
 */
import { expect, test } from 'vitest';
import {
  areTranslationTextsEquivalent,
  resolveMessageTranslationSourceLanguage,
} from './translation-language';

// Case, width, spaces and punctuation don't count. Texts made of nothing else never match, even
// themselves.
test.each([
  ['Hello, World!', 'hello world', true],
  ['ＡＢＣ１', 'abc1', true],
  ['今天运势很好。', '今天运势很好', true],
  ['Room 1', 'Room 2', false],
  ['!!!', '!!!', false],
  ['', '', false],
])('%s and %s say the same: %s', (first, second, same) => {
  expect(areTranslationTextsEquivalent(first, second)).toBe(same);
});

// Thai digits alone aren't letters, but beside Chinese they count as a second script.
test.each([
  ['  12:30 🙂 ', null],
  ['๑๒๓', null],
  ['明天见 2026!', 'zh-CN'],
  ['สวัสดีครับ', 'th'],
  ['សួស្តី', 'km'],
  ['明天 call 我', 'auto'],
  ['你好๑', 'auto'],
  ['明日は晴れ', 'auto'],
  ['안녕하세요', 'auto'],
  ['Selamat pagi', 'auto'],
])('%s is written in: %s', (text, language) => {
  expect(resolveMessageTranslationSourceLanguage(text)).toBe(language);
});
