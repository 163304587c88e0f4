/*
 * Feeds short texts such as "Lin tea" to the gift notices and reads their descriptions back in
 * order. The tests cover who waits behind the visible places and when equal gifts are added up.
 */
import { expect, test } from 'vitest';
import { createGiftNotices } from './create-gift-notices';

const PRICES = { rose: 1, tea: 5, castle: 520 };

/** "Lin rose": one gift of that kind. */
function give(places: number, ...gifts: string[]) {
  const notices = createGiftNotices(places);
  for (const [index, text] of gifts.entries()) {
    const [senderUserID = '', giftID = ''] = text.split(' ');
    const coins = PRICES[giftID as keyof typeof PRICES];
    const gift = { id: String(index), senderUserID, giftID, giftName: giftID, count: 1, coins };
    notices.add(gift, (count) => `${text} x${count}`);
  }
  return {
    close: () => notices.close({ id: notices.store.getState().notices[0]?.id ?? '' }),
    told: () => notices.store.getState().notices.map(({ desc }) => desc),
  };
}

// The first 3 roses keep their places. Behind them the castle at 520 coins goes before the tea at
// 5, and both before the 37 roses at 1.
test('a dear gift waits for those in view alone, however many small ones came before it', () => {
  const small = Array.from({ length: 40 }, (_, person) => `P${person} rose`);
  const { close, told } = give(3, ...small, 'Chen tea', 'Lin castle');
  expect(told().slice(0, 6)).toEqual([
    'P0 rose x1',
    'P1 rose x1',
    'P2 rose x1',
    'Lin castle x1',
    'Chen tea x1',
    'P3 rose x1',
  ]);
  close();
  expect(told()[2]).toBe('Lin castle x1');
});

// There are 2 places. In the second case Chen waits, so Lin's later roses no longer add to the one
// in view: they gather behind it, reach 2 coins and pass Chen's 1. Chen's second rose only draws
// level, and so stays behind.
test.each([
  ['in view', ['Lin rose', 'Lin rose', 'Lin tea', 'Lin rose'], ['Lin rose x3', 'Lin tea x1']],
  [
    'behind those in view, which nobody may hold for ever',
    ['Lin rose', 'Mei rose', 'Chen rose', 'Lin rose', 'Lin rose', 'Chen rose'],
    ['Lin rose x1', 'Mei rose x1', 'Lin rose x2', 'Chen rose x2'],
  ],
])('counts equal gifts of one person together %s', (_, gifts, told) => {
  expect(give(2, ...gifts).told()).toEqual(told);
});
