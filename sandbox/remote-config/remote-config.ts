/*
 * Keeps the settings and counts their revisions in a separate map, which `publish` updates
 * together with the value.
 */
import {
  type AppRemoteConfigEntry,
  HUAWEI_REPORT_VISIBILITY_CONFIG_KEY,
} from '@orlavo/shared-types/remote-config';
import { type Store, shelf } from '../store';
import { SPECIALTIES } from './specialties';

/** The published settings. A feature puts its own here: `store.get(remoteConfig).set(key, value)`. */
export const remoteConfig = shelf(
  () =>
    new Map<string, AppRemoteConfigEntry['value']>([
      [HUAWEI_REPORT_VISIBILITY_CONFIG_KEY, { enabled: false }],
      ['master.specialties', SPECIALTIES],
    ]),
);

const revisions = shelf(() => new Map<string, number>());

/**
 * A setting that was never published again is at revision 1, so the first `publish` makes it 2.
 */
export const revisionOf = (store: Store, key: string) => store.get(revisions).get(key) ?? 1;

/** A setting's next revision. */
export function publish(store: Store, key: string, value: AppRemoteConfigEntry['value']) {
  // Setting the map directly changes the value but leaves the revision alone.
  store.get(remoteConfig).set(key, value);
  store.get(revisions).set(key, revisionOf(store, key) + 1);
}
