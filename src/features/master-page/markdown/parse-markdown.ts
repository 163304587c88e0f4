/**
 * Reads a text in two steps: parseMarkdownBlocks finds the blocks by line, and parseMarkdownSpans
 * later finds the marked parts within one block's text. The block reader works on a single array
 * of lines that the helpers shorten in place, so whatever takeBlock removes is never seen again
 * and the loop goes on behind it. Line breaks inside quotes and paragraphs become spaces; code
 * keeps its own.
 */
export type MarkdownBlock =
  | { kind: 'code' | 'heading' | 'quote' | 'paragraph'; text: string }
  | { kind: 'unordered-list' | 'ordered-list'; items: string[] }
  | { kind: 'horizontal-rule' };

interface MarkdownSpan {
  kind: 'plain' | 'inlineCode' | 'bold' | 'italic';
  text: string;
}

const FENCE = /^\s*```/;
/**
 * Up to three signs and a space; '#### Title' doesn't match and stays a paragraph.
 */
const HEADING = /^#{1,3}\s+/;
const RULE = /^(-{3,}|\*{3,}|_{3,})$/;
const QUOTE = /^\s*>\s?/;
const BULLET = /^\s*[-*]\s+/;
const NUMBER = /^\s*\d+[.)]\s+/;
/**
 * The outer group makes split keep the matches, which puts them at odd places: 'a **b**' gives 'a
 * ', '**b**' and ''. Double markers stand before single ones so that '**b**' is tried as bold
 * first.
 */
const SPAN = /(`[^`]+`|\*\*[^*]+\*\*|__[^_]+__|\*[^*]+\*|_[^_]+_)/;

const isBlank = (line: string) => line.trim() === '';
const isListLine = (line: string) => BULLET.test(line) || NUMBER.test(line);
/**
 * Rules aren't among these, so '---' directly below 'Intro' joins it as 'Intro ---'.
 */
const endsParagraph = (line: string) =>
  isBlank(line) || FENCE.test(line) || HEADING.test(line.trim()) || QUOTE.test(line) || isListLine(line);

/** Removes the lines from the front for as long as they fit. */
function takeWhile(lines: string[], fits: (line: string) => boolean): string[] {
  // An index of -1 means that every line fits, and then all are taken.
  const end = lines.findIndex((line) => !fits(line));
  return lines.splice(0, end < 0 ? lines.length : end);
}

/**
 * Blank lines are taken along and dropped afterwards, so '- a', a blank and '* b' make one list.
 * An item with a marker but no words stays, as an empty string.
 */
const collectListItems = (first: string, rest: string[], marker: RegExp) =>
  [first, ...takeWhile(rest, (line) => marker.test(line) || isBlank(line))]
    .filter((line) => !isBlank(line))
    .map((line) => line.replace(marker, ''));

/** Takes the rest of the block that begins with `first` out of `rest`. */
function takeBlock(first: string, rest: string[]): MarkdownBlock {
  const trimmed = first.trim();
  if (FENCE.test(first)) {
    const text = takeWhile(rest, (line) => !FENCE.test(line)).join('\n');
    // Drops the closing fence. If there was none, rest is already empty and nothing happens.
    rest.shift();
    return { kind: 'code', text };
  }
  if (HEADING.test(trimmed)) return { kind: 'heading', text: trimmed.replace(HEADING, '') };
  if (RULE.test(trimmed)) return { kind: 'horizontal-rule' };
  if (BULLET.test(first)) return { kind: 'unordered-list', items: collectListItems(first, rest, BULLET) };
  if (NUMBER.test(first)) return { kind: 'ordered-list', items: collectListItems(first, rest, NUMBER) };
  if (QUOTE.test(first)) {
    const lines = [first, ...takeWhile(rest, (line) => QUOTE.test(line))];
    return { kind: 'quote', text: lines.map((line) => line.replace(QUOTE, '')).join(' ') };
  }
  // The first line is taken without a test, so every call uses up at least one line.
  return { kind: 'paragraph', text: [first, ...takeWhile(rest, (line) => !endsParagraph(line))].join(' ') };
}

export function parseMarkdownBlocks(text: string): MarkdownBlock[] {
  const lines = text.split(/\r?\n/);
  const blocks: MarkdownBlock[] = [];
  // Compares with undefined because a blank line is an empty string, which would end the loop
  // early if tested for truth.
  for (let line = lines.shift(); line !== undefined; line = lines.shift()) {
    if (!isBlank(line)) blocks.push(takeBlock(line, lines));
  }
  return blocks;
}

function toSpan(marked: string): MarkdownSpan {
  // Two-character markers are checked first; otherwise '**b**' would lose one sign at each end and
  // become italic.
  if (/^(\*\*|__)/.test(marked)) return { kind: 'bold', text: marked.slice(2, -2) };
  return { kind: marked.startsWith('`') ? 'inlineCode' : 'italic', text: marked.slice(1, -1) };
}

/** Spans don't nest, and a marker without its partner stays as it is. */
export const parseMarkdownSpans = (text: string): MarkdownSpan[] =>
  text
    .split(SPAN)
    .map((part, index): MarkdownSpan => (index % 2 ? toSpan(part) : { kind: 'plain', text: part }))
    .filter((span) => span.text);
