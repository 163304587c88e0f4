export {
  type CachedMasterChatInbox,
  getCachedMasterChatInbox,
  subscribeToMasterChatInboxCache,
} from '../caches/inbox-cache';
export { useCachedMasterChatInbox } from '../caches/use-cached-inbox';
