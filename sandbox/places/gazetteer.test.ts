import { expect, it } from 'vitest';
import { findPlaces } from './gazetteer';

it.each([
  ['Petaling Jaya', 'Petaling Jaya, Malaysia', 'Asia/Kuala_Lumpur'],
  ['can tho', 'Can Tho, Vietnam', 'Asia/Ho_Chi_Minh'],
  ['urumqi', 'Urumqi, Xinjiang, China', 'Asia/Urumqi'],
  ['hanoi', 'Hanoi, Vietnam', 'Asia/Bangkok'],
  ['springfield', 'Springfield, MO, US', 'America/Chicago'],
])('knows where %s lies, and its time', (query, label, timezone) => {
  const found = findPlaces(query, 'en');
  expect(found[0]).toMatchObject({ label, timezone });
  expect(new Set(found.map(({ id }) => id)).size).toBe(found.length);
});
