/*
 * Checks the host's state functions without rendering: what an opening hands to the panels, and
 * how a pair travels between them.
 */
import { expect, it } from 'vitest';
import type { RouteProfile } from '@/features/user-profile/public/route-pair';
import { openHost, reduceHost } from './host-state';

const PAIR = [{ id: 'a' }, { id: 'b' }] as RouteProfile[];
const context = { isPairResult: true, pairProfiles: PAIR };

// A lone profile counts as no pair, and an unknown tab such as 'hours' is ignored.
it.each<[Parameters<typeof openHost>[0], object]>([
  [
    { surface: 'astrology', forcedMode: 'composite', routePair: PAIR },
    { astrology: { token: 0, mode: 'composite', selectedProfiles: PAIR } },
  ],
  [{ surface: 'astrology', tab: 'match', routePair: PAIR.slice(1) }, {}],
  [{ surface: 'bazi', tab: 'match', routePair: [] }, { bazi: { token: 0, tab: 'match' } }],
  [{ surface: 'bazi', tab: 'hours', routePair: [] }, {}],
])('opens on %j', (opening, resumes) => {
  expect(openHost(opening).resumes).toEqual(resumes);
});

it('carries a shown pair over and back, each time under a new token', () => {
  let host = openHost({ surface: 'astrology', routePair: [] });
  // Without a pair the surface changes, but no token is used up.
  expect(reduceHost(host, { type: 'show', panel: 'bazi' })).toMatchObject({ surface: 'bazi', lastToken: 0 });

  host = reduceHost(host, { type: 'context', panel: 'astrology', context });
  // toBe asks for the same object: an equal context, even a cloned one, must not cause a new
  // state.
  expect(reduceHost(host, { type: 'context', panel: 'astrology', context: structuredClone(context) })).toBe(
    host,
  );
  host = reduceHost(host, { type: 'show', panel: 'bazi' });
  host = reduceHost(host, { type: 'context', panel: 'bazi', context });
  // Bazi is already in front, so this repeat must not take a token; the way back gets 2, not 3.
  host = reduceHost(host, { type: 'show', panel: 'bazi' });
  host = reduceHost(host, { type: 'show', panel: 'astrology' });
  expect(host.resumes).toEqual({
    bazi: { token: 1, tab: 'match', selectedProfiles: PAIR },
    astrology: { token: 2, mode: 'synastry', selectedProfiles: PAIR },
  });
});
