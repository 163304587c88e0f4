/*
 * Checks how deep wrappers are unpacked and what counts as a live start.
 */
import { expect, it } from 'vitest';
import { isLiveStartPushNotificationData, normalizePushNotificationData, type PushData } from './push-data';

it('leaves the fifth nested record packed', () => {
  // Depth 0 is the outer record and depth 5 the fifth one nested, so its key '5' must be absent
  // from the result.
  const nest = (depth: number): PushData => ({ [depth]: 1, custom: depth < 5 && nest(depth + 1) });
  expect(Object.keys(normalizePushNotificationData(nest(0)))).toEqual(['0', '1', '2', '3', '4', 'custom']);
});

it('knows a live start by its type, also within an extension', () => {
  const pushes = [{ Ext: '{"type":"live_started"}' }, { ext: 'live_started' }, { type: 'live_started_soon' }];
  expect(pushes.map(isLiveStartPushNotificationData)).toEqual([true, true, false]);
});
