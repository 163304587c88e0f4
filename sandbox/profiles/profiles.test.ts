/*
 * Checks that adding a person's own profile, and later changing it, carries birth date and zodiac
 * sign over to the account.
 */
import { expect, it } from 'vitest';
import { Clock } from '../clock';
import { CHEN } from '../people/seed';
import { Store } from '../store';
import { addProfile, changeAccount } from './profiles';
import { PROFILES } from './seed';

it('gives the account the birth of its own profile, and leaves it its portrait', () => {
  const store = new Store(new Clock(undefined, () => {}));
  // A copy, because the account is changed in place and CHEN is shared. The new id has no profiles
  // yet.
  const person = { ...CHEN, id: 'somebody-new' };
  const [lin] = PROFILES;
  if (!lin) throw new Error('Nobody has a profile');
  const profile = addProfile(store, person, { ...lin, birthTime: '1968-03-25T08:00+00:00' });
  expect(person).toMatchObject({ avatarUrl: CHEN.avatarUrl, birthDate: '1968-03-25', zodiacSign: 'aries' });
  expect(profile.avatarUrl).toBe(CHEN.avatarUrl);

  // One month later the sun sign moves from Aries to Taurus.
  changeAccount(person, { ...profile, birthTime: '1968-04-25T08:00+00:00' });
  expect(person.zodiacSign).toBe('taurus');
});
