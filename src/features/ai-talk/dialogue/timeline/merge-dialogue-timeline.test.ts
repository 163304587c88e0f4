/*
 * Checks the order of merged items and that unchanged objects keep their identity, which `toBe`
 * compares.
 */
import { expect, it } from 'vitest';
import { aMessage } from '../testing/records';
import { mergeDialogueTimeline } from './merge-dialogue-timeline';

it('gives the very list back when nothing is new', () => {
  const base = [aMessage(1), aMessage(2)];
  expect(mergeDialogueTimeline(base, [])).toBe(base);
  // This message is a new object with equal content, so the merge must compare contents.
  expect(mergeDialogueTimeline(base, [aMessage(2)])).toBe(base);
});

it('puts items into their places, and keeps the unchanged ones', () => {
  const base = [aMessage(1), aMessage(4)];
  // Both items at sequence 2 arrive as b, a; their ids decide the tie.
  const merged = mergeDialogueTimeline(base, [
    aMessage(2, { id: 'b' }),
    aMessage(2, { id: 'a' }),
    aMessage(4, { content: 'new' }),
  ]);
  expect(merged.map(({ id }) => id)).toEqual(['message-1', 'a', 'b', 'message-4']);
  expect(merged[0]).toBe(base[0]);
  expect(merged[3]).toMatchObject({ content: 'new' });
});
