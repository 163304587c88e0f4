/*
 * Runs both comparisons on small made-up catalogs, with English as the measure and Malay as the
 * translation.
 */
import { expect, test } from 'vitest';
import { compareCatalogs, compareFiles } from './compare';

test('names the texts that are missing, untranslated, or differ in their placeholders', () => {
  const english = {
    greeting: 'Hello, {{name}}',
    actions: { back: 'Back', retry: 'Retry', help: 'Help' },
    price: '{{count}} ORLAVO Coins',
    orders_one: '1 order',
    orders_other: '{{count}} orders',
  };
  const malay = {
    greeting: 'Helo, {{user}}',
    actions: { back: 'Back', close: 'Tutup' },
    price: '{{count}} ORLAVO Coins',
    orders_other: '{{count}} pesanan',
  };

  // Two absent texts are no problem here: actions.help may be lacking, and orders_one is covered
  // by orders_other. The price passes because "ORLAVO Coins" may stay as in English.
  const problems = compareCatalogs(english, malay, {
    mayLack: new Set(['actions.help']),
    sameAsEnglish: new Set(['ORLAVO Coins']),
  });

  // Only the first word of each problem, its key, is compared. Missing texts are looked for last,
  // so actions.retry closes the list.
  expect(problems.map((problem) => problem.split(' ')[0])).toEqual([
    'greeting',
    'actions.back',
    'actions.close',
    'actions.retry',
  ]);
});

test('names the texts that stand elsewhere than in English', () => {
  const english = { title: 'Rooms', actions: { join: 'Join', leave: 'Leave' }, empty: 'No rooms yet' };
  const inOrder = { title: 'Bilik', actions: { leave: 'Keluar' }, empty: 'Tiada bilik lagi' };
  const outOfOrder = { title: 'Bilik', empty: 'Tiada bilik lagi', actions: { leave: 'Keluar' } };
  const expected = { mayLack: new Set(['actions.join']) };
  expect(compareCatalogs(english, inOrder, expected)).toEqual([]);
  // Two texts have changed places, yet only the first is named.
  expect(compareCatalogs(english, outOfOrder, expected)).toEqual([
    'empty stands where English has actions.leave',
  ]);

  const files = new Map([
    ['title', 'feed.ts'],
    ['actions.join', 'room.ts'],
  ]);
  // A text that the translation lacks is no matter for compareFiles.
  expect(compareFiles(files, new Map([['title', 'feed.ts']]))).toEqual([]);
  expect(compareFiles(files, new Map([['title', 'room.ts']]))).toEqual([
    'room.ts: title belongs in feed.ts, as in English',
  ]);
});
