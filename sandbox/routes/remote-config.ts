/*
 * Publishes the settings kept in the store, with a hash by which a client can tell whether they
 * have changed.
 */
import { createHash } from 'node:crypto';
import {
  type AppRemoteConfigEntry,
  getAppRemoteConfigResponseSchema,
  HUAWEI_REPORT_VISIBILITY_CONFIG_KEY,
} from '@orlavo/shared-types/remote-config';
import { reply } from '../contract';
import type { Sandbox } from '../server';
import { shelf } from '../store';

/** The published settings. A feature puts its own here: `store.get(remoteConfig).set(key, value)`. */
export const remoteConfig = shelf(
  () =>
    new Map<string, AppRemoteConfigEntry['value']>([
      [HUAWEI_REPORT_VISIBILITY_CONFIG_KEY, { enabled: false }],
    ]),
);

export default function remoteConfiguration({ api, store }: Sandbox) {
  api.get('/app/remote-config', (c) => {
    const configs = [...store.get(remoteConfig)].map(([key, value]) => ({
      key,
      value,
      revision: 1,
      publishedAt: '2026-01-05T08:00:00Z',
    }));
    // Each entry's own revision stays 1, so a change shows only here. The order counts too: a
    // `Map` keeps the order of insertion, and setting an existing key again leaves it in its
    // place.
    const revision = createHash('sha256').update(JSON.stringify(configs)).digest('hex');
    return reply(c, getAppRemoteConfigResponseSchema, { revision, configs });
  });
}
