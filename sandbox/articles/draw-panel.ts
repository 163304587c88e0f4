/*
 * Draws one page of a picture article as an SVG: the picture on top, then the heading, then the
 * text in centred lines. SVG text doesn't wrap by itself, so the lines are broken here by an
 * estimate of their width, and their number sets the height of the page.
 */
import { readFile } from 'node:fs/promises';
import { readIn, splitWords } from '../languages';
import type { Panel } from './article';

const WIDTH = 720;
const LINE = 46;
const LETTERS_IN_LINE = 38;
/** They are wider than others. */
const KHMER_LETTERS_IN_LINE = 30;

/** A Chinese character is as wide as two letters, and what stands above or below a letter takes no room. */
const widthOf = (text: string) =>
  text
    .trim()
    .replace(/\p{M}/gu, '')
    .replace(/\p{Script=Han}/gu, '**').length;

/**
 * Fills each line while the next word fits. A word wider than the room gets a line to itself and
 * isn't cut.
 */
function wrap(text: string, language: string): string[] {
  const lines: string[] = [];
  const room = language === 'km' ? KHMER_LETTERS_IN_LINE : LETTERS_IN_LINE;
  for (const word of splitWords(text, language)) {
    const last = lines.at(-1);
    if (last && widthOf(last + word) <= room) lines[lines.length - 1] = last + word;
    else lines.push(word);
  }
  return lines;
}

export async function drawPanel({ picture, words }: Panel, language: string): Promise<string> {
  // "tarot/17.webp" is read from tarot/media/17.webp beside this folder. The bytes go into the SVG
  // itself, since an SVG shown as an image loads no other files.
  const bytes = await readFile(new URL(`../${picture.replace('/', '/media/')}`, import.meta.url), 'base64');
  const [heading = '', text = ''] = readIn(words, language).split('|');
  // Tarot cards stand upright, other pictures lie flat. A card starts at x = (720 - 294) / 2 =
  // 213.
  const frame = picture.startsWith('tarot/') ? { width: 294, height: 510 } : { width: 612, height: 340 };
  const box = `x="${(WIDTH - frame.width) / 2}" y="48" width="${frame.width}" height="${frame.height}"`;
  const top = frame.height + 124;
  const lines = wrap(text, language);
  // A card with three lines of text has top = 510 + 124 = 634 and a height of 634 + 4 * 46 + 20 =
  // 838.
  const height = top + (lines.length + 1) * LINE + 20;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${height}" viewBox="0 0 ${WIDTH} ${height}" font-family="sans-serif" text-anchor="middle">
<rect width="100%" height="100%" fill="#FFFAF3"/><clipPath id="frame"><rect ${box} rx="24"/></clipPath>
<image ${box} clip-path="url(#frame)" href="data:image/webp;base64,${bytes}"/>
<text x="50%" y="${top}" font-size="42" font-weight="700" fill="#4B1C9C">${heading}</text>
${lines.map((line, index) => `<text x="50%" y="${top + 14 + (index + 1) * LINE}" font-size="30" fill="#4D4262">${line}</text>`).join('')}
</svg>`;
}
