export {
  clearLivePushPresence,
  markLivePushPresence,
  takeLiveStartNotices,
} from '../binding/live-push.service';
