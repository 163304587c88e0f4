import {
  type AppRemoteConfigEntry,
  HUAWEI_REPORT_VISIBILITY_CONFIG_KEY,
} from '@orlavo/shared-types/remote-config';
import { shelf } from '../store';
import { SPECIALTIES } from './specialties';

/** The published settings. A feature puts its own here: `store.get(remoteConfig).set(key, value)`. */
export const remoteConfig = shelf(
  () =>
    new Map<string, AppRemoteConfigEntry['value']>([
      [HUAWEI_REPORT_VISIBILITY_CONFIG_KEY, { enabled: false }],
      ['master.specialties', SPECIALTIES],
    ]),
);
