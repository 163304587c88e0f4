export {
  APP_REMOTE_CONFIG_QUERY_KEY,
  getCachedAppRemoteConfigSnapshot,
  refreshAppRemoteConfigSnapshot,
  useAppRemoteConfig,
  useAppRemoteConfigSnapshot,
} from './cache';
export {
  type AppRemoteConfigDefinition,
  AppRemoteConfigError,
  type AppRemoteConfigSnapshot,
  defineAppRemoteConfig,
  loadAppRemoteConfig,
  loadAppRemoteConfigSnapshot,
  type ResolvedAppRemoteConfig,
  resolveAppRemoteConfig,
} from './remote-config';
