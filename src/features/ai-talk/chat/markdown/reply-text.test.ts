/*
 * Checks the reading of markdown and the typewriter's arithmetic as plain functions, without
 * rendering. Finished answers are compared with exact texts, a growing one with its own final
 * text, and extreme input with a time limit.
 */
import { expect, it } from 'vitest';
import { toReplyText } from './reply-text';
import { getInitialTypewriterLength, getNextTypewriterLength, retype } from './typewriter';

// Simplifying needs a Han letter in the text: `Yes; (really)!` stays as it is.
it.each([
  // Chinese punctuation
  ['时间：下午3:30；地点（公司）', '时间，下午3:30，地点公司'],
  ['真的吗？！太好了!!!', '真的吗？太好了。'],
  ['嗯……如下：！', '嗯。如下。'],
  ['会议（12:30），见 https://orlavo.tech', '会议12:30，见 https://orlavo.tech'],
  ['看 `a;b`; ok', '看 a;b， ok'],
  ['Yes; (really)!', 'Yes; (really)!'],
  // Markup
  ['# Title\nA **bold** [link](https://x.y) & ![picture](p.png)', 'Title\n\nA bold link & picture'],
  ['- a\n- b\n\n1. c\n2. ~~d~~ 3~5 4~6', 'a\n\nb\n\nc\n\nd 3~5 4~6'],
  ['| a | b |\n|---|---|\n| 1 | 2<br>3 |', 'a b \n1 2\n3'],
  ['Rest &mdash; it&#39;s free &#x2728; &what;', "Rest — it's free ✨ &what;"],
  ['```\n**x**\n```\n\n> y', '**x**\n\ny'],
  // Lines that count open paragraphs
  ['一、甲\n说明\n二、乙\n✅ 丙', '甲\n说明\n\n乙\n\n丙'],
  // Emphasis beside Chinese letters
  ['这是**「重点」**内容，也**（是）**的', '这是重点内容，也是的'],
  ['**注意。**今天**50%**的人累', '注意。今天50%的人累'],
  ['**ใช่!**วันนี้', 'ใช่!วันนี้'],
  ['```\n这是**「重点」**内容\n```', '这是**「重点」**内容'],
])('%j reads as %j', (markdown, text) => {
  expect(toReplyText(markdown)).toBe(text);
});

it('never takes back what it has shown of a growing answer', () => {
  const answer = [
    'Your **Day Master** is *Yi* wood, see [the chart](https://orlavo.tech/chart) and `code`.',
    '',
    '## What helps',
    '- **Water**: rest',
    '- 5*3 walks',
    '',
    '| Year | Luck |',
    '|------|------|',
    '| 2026 | **good** |',
    '| 2027 | calm |',
    '',
    'Be well.',
  ].join('\n');
  const whole = toReplyText(answer);
  for (let length = 1; length < answer.length; length += 1) {
    const shown = toReplyText(answer.slice(0, length), true);
    // The typewriter depends on this: `retype` takes a text that doesn't continue the last one as
    // rewritten, and shows it whole.
    expect(whole.startsWith(shown), `${shown}…`).toBe(true);
  }
});

it('types in shrinking steps, and shows rewritten text at once', () => {
  const steps = [getInitialTypewriterLength(100)];
  while ((steps.at(-1) ?? 0) < 100) steps.push(getNextTypewriterLength(steps.at(-1) ?? 0, 100));
  // Each step is an eighth of what is missing, rounded up: 100 / 8 gives 13, then 87 / 8 gives 11,
  // which makes 24.
  expect(steps.slice(0, 5)).toEqual([13, 24, 34, 43, 51]);
  expect(steps).toHaveLength(24);

  const first = retype(null, { text: 'Hello', isAnimated: true, typingKey: 'a' });
  const longer = retype(first, { text: 'Hello world', isAnimated: true, typingKey: 'a' });
  // A continued text keeps its place. Starting afresh would give 2, as 11 / 8 rounds up to that.
  expect(longer.visible).toBe(1);
  expect(retype(longer, { text: 'Goodbye world', isAnimated: true, typingKey: 'a' }).visible).toBe(13);
  // The new key starts over: 18 / 8 rounds up to 3.
  expect(retype(longer, { text: 'Hello world, hello', isAnimated: true, typingKey: 'b' }).visible).toBe(3);
  expect(retype(longer, { text: 'Hello world', isAnimated: false, typingKey: 'a' }).visible).toBe(11);
});

const MANY = 10_000;

it.each([
  ['quotes within quotes', '>'.repeat(100)],
  ['far more quotes', '>'.repeat(MANY)],
  ['marks that never pair', '*a_'.repeat(MANY)],
  ['one endless mark', `${'*'.repeat(10 * MANY)}x`],
  ['such marks in many paragraphs', `${'*a_'.repeat(74)}\n\n`.repeat(130)],
])('shows %s, and shows them soon', (_, text) => {
  // One limit covers both readings, finished and growing.
  const begunAt = performance.now();
  for (const isGrowing of [false, true]) expect(toReplyText(text, isGrowing)).toContain(text.slice(0, 200));
  expect(performance.now() - begunAt).toBeLessThan(3000);
});
