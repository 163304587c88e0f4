import { expect, it } from 'vitest';
import { getIosMajorVersion, isIos26OrNewer } from './ios-version';

it.each([
  ['26.0.1', 26, true],
  [25.9, 25, false],
  ['beta', null, false],
  [Number.POSITIVE_INFINITY, null, false],
])('reads the version %s', (version, major, isNew) => {
  expect([getIosMajorVersion(version), isIos26OrNewer(version)]).toEqual([major, isNew]);
});
