import { Marked, type Token, type Tokens } from 'marked';
import { simplifyChinesePunctuation } from './chinese-punctuation';
import { repairCjkStrongEmphasis, SPACER } from './cjk-emphasis';
import { splitBlocks } from './code-fences';
import { completeMarkdown } from './unfinished-markdown';

const parser = new Marked({
  tokenizer: {
    // A single tilde is a range, as in 3~5天.
    del: (source) => (source.startsWith('~~') ? false : undefined),
  },
});

const PARAGRAPH_END = '\n\n';

/**
 * What an answer says, without its markup: paragraphs with a blank line between them. Of one that is still being
 * written, `isGrowing`, only what will stay as it is.
 */
export function toReplyText(markdown: string, isGrowing = false): string {
  const blocks = splitBlocks(markdown);
  const last = blocks.pop() ?? '';
  const texts = [
    ...blocks.map(readOnce),
    isGrowing && !isTooMuch(last) ? read(completeMarkdown(last)) : readOnce(last),
  ];
  return texts.filter(Boolean).join(PARAGRAPH_END);
}

const CACHE_SIZE = 2000;
const known = new Map<string, string>();

function readOnce(markdown: string): string {
  const text = known.get(markdown) ?? read(markdown);
  if (known.size >= CACHE_SIZE) known.clear();
  known.set(markdown, text);
  return text;
}

const LONGEST_BLOCK = 10_000;
const MOST_MARKS = 150;
const DEEPEST_QUOTE = /^(?:[ \t]*>){50}/m;

/**
 * The parser's time grows with the square of the marks in a block, and its stack with the quotes within quotes. One that
 * people can read has far fewer.
 */
const isTooMuch = (block: string): boolean =>
  block.length > LONGEST_BLOCK ||
  (block.match(/[*_`[<~]+/g)?.length ?? 0) > MOST_MARKS ||
  DEEPEST_QUOTE.test(block);

/** What can't be laid out is shown as it was written. */
function read(markdown: string): string {
  if (isTooMuch(markdown)) return markdown.trim();
  try {
    return parse(markdown);
  } catch {
    // Lists within lists can be nested deeper than any stack.
    return markdown.trim();
  }
}

function parse(markdown: string): string {
  const repaired = repairCjkStrongEmphasis(markdown);
  const text = parser
    .lexer(repaired)
    .map(readBlock)
    .join('')
    .replace(/\n{3,}/g, PARAGRAPH_END)
    .trim();
  return repaired === markdown ? text : text.replaceAll(SPACER, '');
}

function readBlock(token: Token): string {
  switch (token.type) {
    case 'paragraph':
    case 'heading':
    case 'text':
      return readLines(token as Tokens.Paragraph) + PARAGRAPH_END;
    case 'list':
      return (token as Tokens.List).items.map((item) => item.tokens.map(readBlock).join('')).join('');
    case 'blockquote':
      return (token as Tokens.Blockquote).tokens.map(readBlock).join('');
    case 'code':
      return (token as Tokens.Code).text + PARAGRAPH_END;
    case 'table': {
      const { header, rows } = token as Tokens.Table;
      const readRow = (cells: Tokens.TableCell[]) =>
        `${cells.map((cell) => `${readLines(cell)} `).join('')}\n`;
      return `${[header, ...rows].map(readRow).join('')}\n`;
    }
    default:
      return '';
  }
}

const NUMBER = '[0-9０-９]{1,3}[、．]|[一二三四五六七八九十]{1,3}、';
const BULLET = '[•▪▫●◦☑✅✓-✗❌❎]\\uFE0F?';
const ENUMERATION = new RegExp(`^[ \\t]*(?:(?:${BULLET}|${NUMBER})[ \\t]*)+`, 'gm');

/** A line that counts, or stands behind a bullet sign, opens a paragraph of its own. */
const readLines = ({ text, tokens }: { text: string; tokens: Token[] }): string =>
  plainInline(tokens, /\p{Script=Han}/u.test(text)).replace(ENUMERATION, '\n');

/** The words of inline markup. Chinese text gets its punctuation simplified. */
function plainInline(tokens: readonly Token[] = [], isSimplified: boolean): string {
  return tokens
    .map((token) => {
      if (token.type === 'br' || /^<br\s*\/?>$/i.test(token.raw)) return '\n';
      if (token.type === 'codespan') return token.text;
      if (token.type === 'html') return '';
      if ('tokens' in token && token.tokens) return plainInline(token.tokens, isSimplified);
      const text = decodeEntities((token as Tokens.Text).text).replace(/ *\n */g, '\n');
      return isSimplified ? simplifyChinesePunctuation(text) : text;
    })
    .join('');
}

const ENTITIES: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00A0',
  ndash: '–',
  mdash: '—',
  hellip: '…',
  middot: '·',
  bull: '•',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  deg: '°',
  times: '×',
};

function decodeEntity(entity: string, name: string): string {
  if (!name.startsWith('#')) return ENTITIES[name] ?? entity;
  const code = Number(name.replace('#x', '0x').replace('#', ''));
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity;
}

const decodeEntities = (text: string): string =>
  text.includes('&') ? text.replace(/&(#x[\da-f]+|#\d+|\w+);/gi, decodeEntity) : text;
