/*
 * Checks whom the greeter welcomes over a series of looks at one room, and how many greetings it
 * keeps. The looks share one greeter, so their order matters.
 */
import { expect, test } from 'vitest';
import { createGreeter } from './create-greeter';

const person = (userID: string) => ({ userID, userName: userID.toUpperCase() });
const self = person('lin');
const named = (notices: readonly object[]) =>
  notices.map((notice) => (notice as { userName: string }).userName);

test('greets the viewer, and of the others those who come later, once', () => {
  const greet = createGreeter();
  const look = (isKnown: boolean, ...people: string[]) =>
    named(greet({ self, ownerID: 'su', isKnown, people: people.map(person) }));

  expect(look(false, 'mei')).toEqual(['LIN']);
  // The first known list is only a baseline: Mei was there already.
  expect(look(true, 'mei', 'lin')).toEqual(['LIN']);
  // Su owns the room and gets no greeting.
  expect(look(true, 'mei', 'lin', 'su', 'arif')).toEqual(['LIN', 'ARIF']);
  look(true, 'lin');
  // Arif is back but already greeted; Mei, missing from the look before, counts as new.
  expect(look(true, 'lin', 'arif', 'mei')).toEqual(['LIN', 'ARIF', 'MEI']);
});

test('of a crowd that comes at once, the last have a line', () => {
  const greet = createGreeter();
  const crowd = Array.from({ length: 25 }, (_, index) => person(`guest-${index}`));
  const room = { self: person('su'), ownerID: 'su', isKnown: true };
  // Without this empty baseline the crowd would count as already there.
  greet({ ...room, people: [] });
  const greetings = greet({ ...room, people: crowd });
  // Of 25 greetings the last 20 stay, so guests 0 to 4 drop out.
  expect([greetings.length, named(greetings)[0]]).toEqual([20, 'GUEST-5']);
});
