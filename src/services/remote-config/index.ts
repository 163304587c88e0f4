export {
  APP_REMOTE_CONFIG_QUERY_KEY,
  getCachedAppRemoteConfigSnapshot,
  refreshAppRemoteConfigSnapshot,
  useAppRemoteConfig,
  useAppRemoteConfigSnapshot,
} from './cache';
export {
  AppRemoteConfigError,
  defineAppRemoteConfig,
  loadAppRemoteConfig,
  loadAppRemoteConfigSnapshot,
  resolveAppRemoteConfig,
} from './remote-config';
