import { createCodeReader } from './code-fences';

// The row that is being written, and a heading row whose table hasn't begun.
const UNFINISHED_ROWS = /(?:^|\n)[ \t]*\|[^\n]*(?:\n[|:\s-]*)?$/;
// Whether these marks begin a list or a heading shows only when the line goes on.
const BARE_LINE_START = /\n[ \t]*(?:[-+*>=#]+|\d{1,9}[.)]?)[ \t]*$/;
const OPEN_LINK = /(!?)\[([^[\]]*)(?:\](?:\([^()]*)?)?$/;
const LAST_MARKS = /[*_~`]+$/;
const MARK = /\\.|`+|\*{1,3}|_{1,3}|~~/g;

/**
 * Closes the markup that the last paragraph of a growing answer has opened so far, and holds back what can't be
 * read yet: no asterisk, bracket or table row shows up as text first and changes its place afterwards.
 */
export function completeMarkdown(paragraph: string): string {
  const isCode = createCodeReader();
  if (paragraph.split('\n').map(isCode).at(-1)) return paragraph;

  const text = paragraph
    .replace(UNFINISHED_ROWS, '')
    .replace(BARE_LINE_START, '')
    .replace(OPEN_LINK, (_, isImage: string, label: string) => (isImage ? '' : label))
    .replace(LAST_MARKS, '')
    .trimEnd();
  const open: string[] = [];
  for (const { 0: mark, index } of text.matchAll(MARK)) {
    if (open.at(-1) === mark) open.pop();
    else if (!open.at(-1)?.startsWith('`') && opensSpan(text, index, mark)) open.push(mark);
  }
  return text + open.reverse().join('');
}

function opensSpan(text: string, index: number, mark: string): boolean {
  if (mark.startsWith('\\')) return false;
  // 5*3 and snake_case
  const isInWord = mark.length === 1 && mark !== '`' && /\w/.test(text[index - 1] ?? '');
  return !isInWord && /\S/.test(text[index + mark.length] ?? '');
}
