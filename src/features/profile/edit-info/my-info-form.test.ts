/*
 * Checks the way from a record through the form to an update, and that a birth text comes through
 * parsing and formatting unchanged.
 */
import { expect, it } from 'vitest';
import type { Me } from '@/services/me';
import { formatBirthDateTime, parseBirthDateTime } from './birth-text';
import { formOf, toProfileUpdate } from './my-info-form';

const me: Me = {
  id: 'u1',
  userIdDisplay: null,
  name: 'Lin',
  avatarUrl: null,
  bio: null,
  birthDate: '1990-05-01',
  birthTime: null,
  gender: 'female',
  nationality: null,
  zodiacSign: 'taurus',
  language: 'zh-TW',
  expertise: 'Tarot',
  tags: [],
  masterStatus: 'approved',
  stats: { followingCount: 0, followerCount: 0, favoriteCount: 0 },
};

it('sends back what nobody has changed', () => {
  // A date without a time becomes noon at +00:00 in the form, so a birthTime goes out although the
  // record had none.
  expect(toProfileUpdate(formOf(me), me, false)).toMatchObject({
    birthDate: '1990-05-01',
    birthTime: '1990-05-01T12:00+00:00',
    language: 'zh-TW',
    expertise: 'Tarot',
  });
  // The record still says 'Tarot', but without approval the expertise goes out as null.
  const unborn = { ...me, birthDate: null, masterStatus: 'rejected' } as const;
  expect(toProfileUpdate(formOf(unborn), unborn, false)).toMatchObject({
    birthDate: null,
    birthTime: null,
    expertise: null,
  });
});

it('cuts long texts between characters', () => {
  // 49 letters and a moon of two units make 51: the cut at 50 would halve the moon, so it goes
  // altogether.
  const form = { ...formOf(me), name: `${'x'.repeat(49)}🌙`, bio: ' '.repeat(120), expertise: ' ' };
  expect(toProfileUpdate(form, me, true)).toMatchObject({ name: 'x'.repeat(49), bio: null, expertise: null });
});

it('keeps the digits and the zone of a birth, wherever the device is', () => {
  // Read with its zone this would be 05:30 in UTC; the digits must stay at 00:30.
  const said = '1990-01-01T00:30-05:00';
  expect(formatBirthDateTime(parseBirthDateTime(said), said)).toBe(said);
  expect(formatBirthDateTime(parseBirthDateTime(''), '')).toBe('1995-08-24T00:00+00:00');
});
