/*
 * Sends one summary through the route builder and back through the parser, with some params
 * overridden in between.
 */
import { expect, test } from 'vitest';
import {
  buildRealtimeCallSummaryRouteFromParams,
  parseRealtimeCallSummaryRouteParams,
} from './realtimeCallSummaryRoute';

const SUMMARY = {
  consumedCoins: 0,
  discountDurationSec: 0,
  masterId: 'chen',
  orderId: 'order',
  peerUserId: 'peer',
  stepMinutes: null,
  unitCoins: 3,
  voiceDurationSec: 65,
};

// Bad optional values fall back, as '-2' to null and '-5' to 0; a list counts by its first entry,
// so '3.7' gives 3. A bad required value gives null for the whole.
test.each([
  [{}, SUMMARY],
  [{ stepMinutes: '-2', discountDurationSec: '-5', unitCoins: ['3.7', '9'] }, SUMMARY],
  [{ stepMinutes: '12abc' }, { ...SUMMARY, stepMinutes: 12 }],
  [{ unitCoins: '0' }, null],
  [{ consumedCoins: '' }, null],
  [{ orderId: '  ' }, null],
])('reads a summary from its route, changed by %j', (changes, expected) => {
  const { params } = buildRealtimeCallSummaryRouteFromParams(SUMMARY);
  expect(parseRealtimeCallSummaryRouteParams({ ...params, ...changes })).toEqual(expected);
});
