/*
 * Checks that a password is taken or refused as a whole, and that a public room carries none.
 */
import { expect, test } from 'vitest';
import { isRoomAccessValid, takePassword, withoutUnusedPassword } from './room-access';

test('takes six digits as a password, and nothing else', () => {
  // Each text is tried against what was held before it: "12a" leaves "12", "1234567" leaves
  // "123456", while the empty text clears it. Leading zeros stay.
  const typed = ['1', '12', '12a', '123456', '1234567', '', '000123'];
  const taken: (string | undefined)[] = [];
  for (const text of typed) taken.push(takePassword(taken.at(-1), text));
  expect(taken).toEqual(['1', '12', '12', '123456', '123456', '', '000123']);

  const valid = [undefined, '12345', '000123'].map((password) =>
    isRoomAccessValid({ accessType: 'private', password }),
  );
  expect(valid).toEqual([false, false, true]);
});

test('hands no password on with a public room', () => {
  const access = withoutUnusedPassword({ accessType: 'public', password: '123456' });
  expect(access).toEqual({ accessType: 'public' });
});
