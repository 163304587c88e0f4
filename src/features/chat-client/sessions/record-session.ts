import type {
  ListMasterChatSessionsResponse,
  MasterChatSessionListItem,
} from '@orlavo/shared-types/master-chat';
import { type QueryClient, replaceEqualDeep } from '@tanstack/react-query';
import { readCachedMasterChatInbox, setCachedMasterChatSessions } from './inbox-cache';
import { MASTER_CHAT_SESSIONS_QUERY_KEY } from './keys';

/** Puts one consultation into the sessions query and the cached inbox. */
export function recordSession(queryClient: QueryClient, appUserId: string, item: MasterChatSessionListItem) {
  const query = queryClient.getQueryState<ListMasterChatSessionsResponse>(MASTER_CHAT_SESSIONS_QUERY_KEY);
  const known = query?.data?.sessions ?? readCachedMasterChatInbox(appUserId)?.sessions ?? [];
  const index = known.findIndex(({ session }) => session.sessionId === item.session.sessionId);
  const sessions = index < 0 ? [...known, item] : known.map((other, at) => (at === index ? item : other));
  const data = replaceEqualDeep(query?.data, { sessions });
  // One session makes the list no fresher: where the server hasn't been asked yet, it still will be.
  const updatedAt = query?.dataUpdatedAt ?? 0;
  if (data !== query?.data) queryClient.setQueryData(MASTER_CHAT_SESSIONS_QUERY_KEY, data, { updatedAt });
  return setCachedMasterChatSessions({ appUserId, sessions });
}
