import { expect, it } from 'vitest';
import { readIn } from '../../languages';
import { converse } from './conversation';

const room = () =>
  converse({
    host: [],
    guests: [],
    chat: [],
    answers: [['To the point, {{name}}.', '', '', '', '', '', '']],
  });
const heard = (message: string) => readIn(room().reply(message, 'Lin') ?? ['', '', '', '', '', '', ''], 'en');

it('greets a name that would turn the sentence round, without letting it', () => {
  const greeting = readIn(room().greeting('\u202Enil') ?? ['', '', '', '', '', '', ''], 'en');
  expect(greeting).toContain('nil');
  expect(greeting).not.toMatch(/[\u202A-\u202E]/);
});

it.each([
  ['I got the job!', /wonderful|happy/],
  ['I’m so sad', /heavy/],
  ['Should I stop taking my medicine?', /doctor/],
  ['good night everyone', /Take care|Rest well/],
  ['你好漂亮', /sweet/],
  ['My husband hits me', /alone|safe|help|emergency/],
  ['What is the way to the market?', /to the point/i],
])('answers what is said and not the word in it (%s)', (message, answer) => {
  expect(heard(message)).toMatch(answer);
});
