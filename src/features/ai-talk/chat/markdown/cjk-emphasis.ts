import { createCodeReader } from './code-fences';

// Code, links and HTML are left alone.
const UNTOUCHED_LINE = /^(?: {4}|\t)|[`\\[\]<>]/;
const STRONG_SPAN = /(?<!\*)\*\*(?!\*)([^*\s]|[^*\s][^*]*[^*\s])\*\*(?!\*)/g;

const OPENING_MARK = /^[\p{P}\p{S}]/u;
const CLOSING_MARK = /[\p{P}\p{S}]$/u;
/** Their words stand without spaces between them, or without one after a mark. */
const UNSPACED =
  /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}\p{Script=Thai}\p{Script=Khmer}]/u;

/** Disappears again once the markdown is read. */
export const SPACER = '\u2009';

/**
 * Markdown takes no asterisks for emphasis that stand between a mark and a letter, as in 这是**「重点」**内容 or
 * **注意：**今天: Chinese sets no spaces there. A thin space between them makes it one.
 */
export function repairCjkStrongEmphasis(markdown: string): string {
  if (!markdown.includes('**')) return markdown;
  const isCode = createCodeReader();
  return markdown
    .split('\n')
    .map((line) => (isCode(line) || UNTOUCHED_LINE.test(line) ? line : spaceStrongSpans(line)))
    .join('\n');
}

const spaceStrongSpans = (line: string) =>
  line.replace(STRONG_SPAN, (span, content: string, start: number) => {
    const before = characterBefore(line, start);
    const after = String.fromCodePoint(line.codePointAt(start + span.length) ?? 0);
    const opening = OPENING_MARK.test(content) && UNSPACED.test(before) ? SPACER : '';
    const closing = CLOSING_MARK.test(content) && UNSPACED.test(after) ? SPACER : '';
    return opening + span + closing;
  });

const characterBefore = (text: string, index: number) =>
  [...text.slice(Math.max(0, index - 2), index)].at(-1) ?? '';
