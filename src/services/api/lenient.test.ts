import { beforeEach, expect, it, vi } from 'vitest';
import { z } from 'zod';
import { lenient } from './lenient';

const pack = z.strictObject({
  key: z.string(),
  pays: z.array(z.enum(['coins', 'card'])),
  week: z.array(z.int()).length(2).default([1, 2]),
});
const answerSchema = z.object({ total: z.int(), packs: z.array(pack).max(3) });
const old = { key: 'old', pays: ['coins'] };

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

it.each([
  ['an entry of a new kind', [old, { ...old, key: 7 }], ['old: coins']],
  [
    'what is new within an entry, alone',
    [old, { key: 'new', pays: ['moons', 'card'] }],
    ['old: coins', 'new: card'],
  ],
  ['a field of a new kind, alone', [{ ...old, color: 'red' }], ['old: coins']],
  ['an entry that would be half itself', [{ ...old, week: [1, 'two'] }, old], ['old: coins']],
  ['the end of a longer list', [old, old, old, old], ['old: coins', 'old: coins', 'old: coins']],
])('leaves out %s', (_, packs, kept) => {
  const read = lenient(answerSchema).parse({ total: 1, packs });
  expect(read.packs.map(({ key, pays }) => `${key}: ${pays}`)).toEqual(kept);
  expect(console.error).toHaveBeenCalled();
});

it.each([
  ['nothing in the list can be read', { total: 1, packs: [{}, {}] }],
  ['the fault lies beside the list', { total: 'one', packs: [old] }],
])('fails where %s', (_, answer) => {
  expect(() => lenient(answerSchema).parse(answer)).toThrow(z.ZodError);
});
