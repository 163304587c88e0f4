/*
 * Checks that the first place found for a query has the right label and time zone, across scripts,
 * spellings and regions.
 */
import { expect, it } from 'vitest';
import { findPlaces } from './gazetteer';

// A row without a language searches in English. Korat's Thai nickname finds the town, but the
// label shows its official name.
it.each<[query: string, label: string, timezone: string, language?: 'en' | 'th' | 'km' | 'zh']>([
  ['Petaling Jaya', 'Petaling Jaya, Malaysia', 'Asia/Kuala_Lumpur'],
  ['can tho', 'Can Tho, Vietnam', 'Asia/Ho_Chi_Minh'],
  ['urumqi', 'Urumqi, Xinjiang, China', 'Asia/Urumqi'],
  ['hanoi', 'Hanoi, Vietnam', 'Asia/Bangkok'],
  ['springfield', 'Springfield, MO, US', 'America/Chicago'],
  ['Buriram', 'Buri Ram, Thailand', 'Asia/Bangkok'],
  ['เชียงราย', 'เชียงราย, ไทย', 'Asia/Bangkok', 'th'],
  ['โคราช', 'นครราชสีมา, ไทย', 'Asia/Bangkok', 'th'],
  ['កំពត', 'កំពត, កម្ពុជា', 'Asia/Phnom_Penh', 'km'],
  ['长沙', '长沙, 中国', 'Asia/Shanghai', 'zh'],
])('knows where %s lies, and its time', (query, label, timezone, language = 'en') => {
  const found = findPlaces(query, language);
  expect(found[0]).toMatchObject({ label, timezone });
  // A city must not come back twice, by name and by region.
  expect(new Set(found.map(({ id }) => id)).size).toBe(found.length);
});
