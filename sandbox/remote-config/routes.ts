/*
 * Serves all settings in one answer, each with its own revision, under a hash that stands for the
 * whole set.
 */
import { createHash } from 'node:crypto';
import { getAppRemoteConfigResponseSchema } from '@orlavo/shared-types/remote-config';
import { reply } from '../contract';
import type { Sandbox } from '../domain';
import { remoteConfig, revisionOf } from './remote-config';

export default function remoteConfiguration({ api, store }: Sandbox) {
  api.get('/app/remote-config', (c) => {
    const configs = [...store.get(remoteConfig)].map(([key, value]) => ({
      key,
      value,
      revision: revisionOf(store, key),
      publishedAt: '2026-01-05T08:00:00Z',
    }));
    // The hash covers revisions as well as values, so publishing an unchanged value still alters
    // it. The order of the keys counts too.
    const revision = createHash('sha256').update(JSON.stringify(configs)).digest('hex');
    return reply(c, getAppRemoteConfigResponseSchema, { revision, configs });
  });
}
