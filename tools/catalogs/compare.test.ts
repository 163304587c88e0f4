import { expect, test } from 'vitest';
import { compareCatalogs } from './compare';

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

  const problems = compareCatalogs(english, malay, {
    mayLack: new Set(['actions.help']),
    sameAsEnglish: new Set(['ORLAVO Coins']),
  });

  expect(problems.map((problem) => problem.split(' ')[0])).toEqual([
    'greeting',
    'actions.back',
    'actions.close',
    'actions.retry',
  ]);
});
