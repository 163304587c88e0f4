/*
 * Runs the configuration schemas against sample input, each row naming a case, a schema, the input
 * and the outcome expected. The key rows cover trimming and separators, the others the snapshot
 * and the strict visibility value.
 */
import { describe } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  appRemoteConfigKeySchema,
  getAppRemoteConfigResponseSchema,
  huaweiReportVisibilityConfigSchema,
} from '.';

describe('remote configuration', () => {
  // The value mixes an array, a number, a string, null and an object to exercise nested JSON.
  const entry = {
    key: 'master.specialties',
    revision: 1,
    value: { items: [1, 'two', null, { three: true }] },
    publishedAt: '2026-01-01T00:00:00Z',
  };
  // The letter a is a hex digit, so 64 of them meet the revision pattern.
  const snapshot = { revision: 'a'.repeat(64), configs: [entry] };
  checkRecords([
    [
      'a key',
      appRemoteConfigKeySchema,
      ' report.huawei_visibility.v1 ',
      { gives: 'report.huawei_visibility.v1' },
    ],
    ['a doubled separator', appRemoteConfigKeySchema, 'report..v1', 'refused'],
    ['a separator at the end', appRemoteConfigKeySchema, 'report.', 'refused'],
    ['a snapshot', getAppRemoteConfigResponseSchema, snapshot, { gives: snapshot }],
    [
      'an entry without a revision',
      getAppRemoteConfigResponseSchema,
      { ...snapshot, configs: [{ ...entry, revision: 0 }] },
      'refused',
    ],
    ['one field too many', huaweiReportVisibilityConfigSchema, { enabled: true, since: 1 }, 'refused'],
  ]);
});
