import { createHash } from 'node:crypto';
import type { Sandbox } from '../server';
import { shelf } from '../store';

/** Published settings by key. Change them in a test with `store.get(remoteConfig).set(key, value)`. */
export const remoteConfig = shelf(
  () => new Map<string, unknown>([['report.huawei_visibility.v1', { enabled: false }]]),
);

export default function remoteConfiguration({ api, store }: Sandbox) {
  api.get('/app/remote-config', (c) => {
    const configs = [...store.get(remoteConfig)].map(([key, value]) => ({
      key,
      value,
      revision: 1,
      publishedAt: '2026-01-05T08:00:00Z',
    }));
    return c.json({ revision: createHash('sha256').update(JSON.stringify(configs)).digest('hex'), configs });
  });
}
