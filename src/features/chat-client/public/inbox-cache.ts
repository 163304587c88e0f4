export { updateCachedMasterChatPreview } from '../sessions/inbox-cache';
export { useCachedMasterChatInbox } from '../sessions/use-cached-inbox';
