/*
 * Holds the Markdown reader to its edge cases: which line ends a block, and what happens to
 * markers that are unclosed, nested or inside words.
 */
import { expect, test } from 'vitest';
import { parseMarkdownBlocks, parseMarkdownSpans } from './parse-markdown';

/**
 * Build the expected blocks, to keep the table short.
 */
const paragraph = (text: string) => ({ kind: 'paragraph', text });
const bullets = (...items: string[]) => ({ kind: 'unordered-list', items });

// Among these, a rule right below a paragraph is part of it, blank lines don't split a list, and
// an unclosed fence runs to the end.
test.each([
  ['# Title\r\n#### Title', [{ kind: 'heading', text: 'Title' }, paragraph('#### Title')]],
  ['Intro\n---\n\n---', [paragraph('Intro ---'), { kind: 'horizontal-rule' }]],
  ['- a\n\n* b\n\n3) c\n7) d', [bullets('a', 'b'), { kind: 'ordered-list', items: ['c', 'd'] }]],
  ['- \nnext', [bullets(''), paragraph('next')]],
  ['> a\n>b\nc', [{ kind: 'quote', text: 'a b' }, paragraph('c')]],
  ['a\n```js\n  *b*\n\n# c', [paragraph('a'), { kind: 'code', text: '  *b*\n\n# c' }]],
  ['```\na\n```\nb', [{ kind: 'code', text: 'a' }, paragraph('b')]],
])('reads the blocks of %j', (text, blocks) => {
  expect(parseMarkdownBlocks(text)).toEqual(blocks);
});

test.each([
  ['a **b** `*c*`', 'plain:a |bold:b|plain: |inlineCode:*c*'],
  ['snake_case_name', 'plain:snake|italic:case|plain:name'],
  ['**a *b* c**', 'plain:*|italic:a |plain:b|italic: c|plain:*'],
  ['2 * 3', 'plain:2 * 3'],
])('reads the spans of %j', (text, spans) => {
  // Spans are flattened to kind:text, joined by bars, so a case fits on one line.
  expect(
    parseMarkdownSpans(text)
      .map((span) => `${span.kind}:${span.text}`)
      .join('|'),
  ).toBe(spans);
});
