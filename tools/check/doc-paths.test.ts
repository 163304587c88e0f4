/*
 * Gives the finder pages of text and a made-up list of files, and expects back just the paths that
 * the list lacks.
 */
import { expect, test } from 'vitest';
import { findLostPaths } from './doc-paths';

const FILES = ['docs/a.md', 'docs/phones.md', 'src/features/home/feed/Feed.tsx', 'src/i18n/en/home.ts'];

// `home/feed/Fee` is lost although Feed.tsx begins that way: a name has to match to its end.
test.each([
  ['`home/feed/Feed.tsx`, `feed/Feed`, `@/features/home/feed/` and `src/i18n/<locale>/home.ts`', []],
  ['[phones](phones.md#run), [the site](https://orlavo.example) and `/settings`', []],
  ['```sh\ncat `gone/a`\n```\nand `android/app`', []],
  ['`home/feed/Fee`', ['home/feed/Fee']],
  ['`src/i18n/<locale>/<name>/home.ts`', ['src/i18n/<locale>/<name>/home.ts']],
  ['[home](home.md)', ['home.md']],
])('finds what %s has lost', (text, lost) => {
  expect(findLostPaths('docs/a.md', text, FILES)).toEqual(lost);
});
