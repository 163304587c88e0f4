export {
  clearLivePushPresence,
  markLivePushPresence,
  registerLivePushCapabilities,
  registerLivePushDevice,
  takeLiveStartNotices,
  unregisterLivePushDevice,
} from '../push/live-push.service';
