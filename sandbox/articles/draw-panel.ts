import { readFile } from 'node:fs/promises';
import type { Panel } from './article';

const WIDTH = 720;
const LINE = 46;
const LETTERS_IN_LINE = { en: 38, 'zh-CN': 19 };

function wrap(text: string, language: keyof Panel['words']): string[] {
  const lines: string[] = [];
  for (const word of text.match(language === 'en' ? /\S+\s*/g : /.[，。：、]?/g) ?? []) {
    const last = lines.at(-1);
    if (last && (last + word).trim().length <= LETTERS_IN_LINE[language])
      lines[lines.length - 1] = last + word;
    else lines.push(word);
  }
  return lines;
}

export async function drawPanel({ picture, words }: Panel, language: keyof Panel['words']): Promise<string> {
  const bytes = await readFile(new URL(`../${picture.replace('/', '/media/')}`, import.meta.url), 'base64');
  const [heading, text] = words[language];
  const frame = picture.startsWith('tarot/') ? { width: 294, height: 510 } : { width: 612, height: 340 };
  const box = `x="${(WIDTH - frame.width) / 2}" y="48" width="${frame.width}" height="${frame.height}"`;
  const top = frame.height + 124;
  const lines = wrap(text, language);
  const height = top + (lines.length + 1) * LINE + 20;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${height}" viewBox="0 0 ${WIDTH} ${height}" font-family="sans-serif" text-anchor="middle">
<rect width="100%" height="100%" fill="#FFFAF3"/><clipPath id="frame"><rect ${box} rx="24"/></clipPath>
<image ${box} clip-path="url(#frame)" href="data:image/webp;base64,${bytes}"/>
<text x="50%" y="${top}" font-size="42" font-weight="700" fill="#4B1C9C">${heading}</text>
${lines.map((line, index) => `<text x="50%" y="${top + 14 + (index + 1) * LINE}" font-size="30" fill="#4D4262">${line}</text>`).join('')}
</svg>`;
}
