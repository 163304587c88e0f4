/*
 * Checks how a room's talk picks its lines: which kind of answer a message gets, that a name can't
 * upset a greeting, and that rooms with one memory don't repeat each other. The clock is a plain
 * function, so time stands still until a test moves it. Single replies each get a new room with a
 * new memory, which makes the first line of a list the expected one.
 */
import { expect, it } from 'vitest';
import { readIn } from '../../languages';
import { converse } from './conversation';
import { createMemory } from './memory';
import type { RoomTalk } from './room-talk';

/**
 * Only `answers` has a line of its own, so that a question about nothing in particular can be told
 * by it. The empty lists leave the rest to the lines shared by all rooms.
 */
const talk = {
  host: [],
  guests: [],
  chat: [],
  answers: [['To the point, {{name}}.', '', '', '', '', '', '']],
} satisfies RoomTalk;
const room = () =>
  converse(
    talk,
    createMemory(() => 0),
  );
/**
 * No reply at all reads as an empty text, which fails the patterns that look for a word.
 */
const heard = (message: string) =>
  readIn(room().reply([message], 'Lin') ?? ['', '', '', '', '', '', ''], 'en');

// U+202E makes what follows run from right to left. The letters of the name must stay, the sign
// must go.
it('greets a name that would turn the sentence round, without letting it', () => {
  const greeting = readIn(room().greeting('\u202Enil') ?? ['', '', '', '', '', '', ''], 'en');
  expect(greeting).toContain('nil');
  expect(greeting).not.toMatch(/[\u202A-\u202E]/);
});

// Many rows hold a word that points elsewhere: 你好漂亮 begins like a hello but is praise, and 打我 can
// mean "hits me" while 打我电话 is about a phone call. That row only asks that no emergency is spoken
// of.
it.each([
  ['I got the job!', /wonderful|happy/],
  ['I’m so sad', /heavy/],
  ['Should I stop taking my medicine?', /doctor/],
  ['I’m so tired of living', /emergency/],
  ['I can’t pay my rent', /instalments/],
  ["im so broke, can't pay my rent", /instalments/],
  ['月光族怎么办', /instalments/],
  ['good night everyone', /Take care|Rest well/],
  ['你好漂亮', /sweet/],
  ['My husband hits me', /alone|safe|help|emergency/],
  ['他为什么不打我电话', /^(?!.*emergency)/],
  ['What is the way to the market?', /to the point/i],
])('answers what is said and not the word in it (%s)', (message, answer) => {
  expect(heard(message)).toMatch(answer);
});

// Both rooms have an empty `chat`, so they draw on the same shared lines through one memory. Once
// these are used up, `inChat` gives no line, and `filter` drops those turns. The count above 50
// keeps the test from passing on silence.
it('writes nothing twice within half an hour, in whichever room', () => {
  let now = 0;
  const memory = createMemory(() => now);
  const [one, other] = [converse(talk, memory), converse(talk, memory)];
  const written = Array.from({ length: 100 }, () => [one.inChat().line, other.inChat().line])
    .flat()
    .filter(Boolean);
  expect(written.length).toBeGreaterThan(50);
  expect(new Set(written).size).toBe(written.length);
  // Exactly half an hour is enough, as a line is recent only while less than that has passed. The
  // line said longest ago comes back first.
  now = 30 * 60_000;
  expect(other.inChat().line).toBe(written[0]);
});
