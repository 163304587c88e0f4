/*
 * Checks the rules of the draw state, and that the arc and slot layouts give the expected
 * positions. The state tests share two fixed states, which is possible because the reducer never
 * changes its input.
 */
import { expect, test } from 'vitest';
import { resolveTarotArcPooledCard } from '../arc/arc-layout';
import { getSlotLeft } from '../scenes/slot-layout';
import { createTarotDrawState, reduceTarotDrawState as reduce, resumeTarotDrawState } from './draw-state';

const fresh = createTarotDrawState({ cardCount: 3, deckSize: 106 });
/**
 * Card 5 is picked but hasn't landed, so isTransitioning is still true.
 */
const flying = reduce(reduce(fresh, { type: 'PREPARATION_FINISHED' }), { type: 'SELECT_CARD', deckIndex: 5 });

test('takes one pick at a time, each card once, and no automatic draw after it', () => {
  // toBe compares identity: a refused event must return the same object, since send in
  // useDrawState relies on that.
  expect(reduce(flying, { type: 'SELECT_CARD', deckIndex: 6 })).toBe(flying);
  const landed = reduce(flying, { type: 'CARD_SETTLED' });
  expect(reduce(landed, { type: 'SELECT_CARD', deckIndex: 5 })).toBe(landed);
  expect(reduce(landed, { type: 'AUTO_DRAW' })).toBe(landed);
});

test('takes a draw up again with what was moving at its end', () => {
  expect(resumeTarotDrawState(flying)).toMatchObject({
    phase: 'choosing',
    settledCount: 1,
    isTransitioning: false,
  });
  expect(resumeTarotDrawState(reduce(fresh, { type: 'AUTO_DRAW' }))).toMatchObject({
    phase: 'revealed',
    selectedDeckIndexes: [0, 1, 2],
  });
});

test.each([0, 3071.25])('lays the same cards out at the offset %d', (offset) => {
  const { logicalIndex, layout } = resolveTarotArcPooledCard({
    cardCount: 106,
    offset,
    poolOffset: -1,
    viewportWidth: 375,
  });
  // Pool offset -1 must wrap round to the last of 106 cards, at both offsets.
  expect(logicalIndex).toBe(105);
  expect([layout.translateX, layout.translateY, layout.rotationDeg]).toEqual(
    [109.5259, 9.7327, -4.084].map((value) => expect.closeTo(value, 3)),
  );
});

test('aims at a slot where the row shows it', () => {
  expect([getSlotLeft(2, 5, 375), getSlotLeft(2, 3, 375)]).toEqual([138, 256.5]);
});
