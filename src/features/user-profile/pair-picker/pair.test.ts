/*
 * Checks the picking order of a pair and its round trip through a route parameter, including
 * values that hold no pair.
 */
import { expect, it } from 'vitest';
import { togglePick } from './pick-pair';
import { parseBaziRoutePairProfiles, type RouteProfile, serializeBaziRoutePairProfiles } from './route-pair';

it('keeps the two latest picks, in their order', () => {
  const afterEach: string[] = [];
  let ids: string[] = [];
  // C pushes out A, the earliest; the next B takes B out, and the last one adds it again behind C.
  for (const id of ['A', 'B', 'C', 'B', 'B']) {
    ids = togglePick(ids, id);
    afterEach.push(ids.join());
  }
  expect(afterEach).toEqual(['A', 'A,B', 'B,C', 'C', 'C,B']);
});

/**
 * A bare percent sign makes decodeURIComponent throw, so this name would expose a text being
 * decoded twice.
 */
const person = (id: string): RouteProfile => ({
  id,
  name: '100% 林',
  gender: 'female',
  birthTime: '1990-05-12T08:30+00:00',
  birthPlace: { address: 'George Town' },
});

it('hands a pair over in an address', () => {
  const pair = [person('1'), { ...person('2'), localizedName: 'Lin' }];
  const text = serializeBaziRoutePairProfiles(pair);
  expect(text).toMatch(/^[\w%.~-]+$/);
  expect(parseBaziRoutePairProfiles(text)).toEqual(pair);
  expect(parseBaziRoutePairProfiles([decodeURIComponent(text ?? '')])).toEqual(pair);
  expect(serializeBaziRoutePairProfiles([person('1')])).toBeUndefined();
});

it.each([undefined, '', '%', 'no list', '{}', '7'])('reads "%s" as no pair', (value) => {
  expect(parseBaziRoutePairProfiles(value)).toEqual([]);
});
