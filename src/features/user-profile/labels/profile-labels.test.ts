/*
 * Covers initials for names with emoji, flags, combining marks and stray spaces, and relationship
 * labels for offered, typed and empty values.
 */
import { expect, it } from 'vitest';
import type { Translate } from '@/i18n';
import { getUserProfileInitials, translateProfileRelationship } from './profile-labels';

it.each([
  ['Ann Lee', 'AL'],
  ['anna', 'AN'],
  [' Siti  nur Aisyah ', 'SN'],
  ['林月', '林月'],
  ['🦊 Fox', '🦊F'],
  ['👩🏽‍🚀 Ann', '👩🏽‍🚀A'],
  ['🇲🇾🇹🇭🇻🇳', '🇲🇾🇹🇭'],
  ['น้ำฝน', 'น้ำ'],
  ['  ', '?'],
])('shortens "%s" to %s', (name, initials) => {
  expect(getUserProfileInitials(name)).toBe(initials);
});

it.each([
  [' Lover ', 'editProfile.relationships.lover'],
  ['自己', 'editProfile.relationships.self'],
  [' Grandma ', 'Grandma'],
  ['  ', undefined],
  [null, undefined],
])('names the relationship "%s"', (relationship, text) => {
  // The translator stub returns its key, so an offered relationship shows up as a key and a typed
  // one as plain trimmed text.
  expect(translateProfileRelationship(relationship, ((key: string) => key) as Translate<'profile'>)).toBe(
    text,
  );
});
