/*
 * Defines the sessions query once, so the hook and other users of the options share key, fetcher
 * and stale time; enabled false holds back the automatic fetch.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import { MASTER_CHAT_SESSIONS_QUERY_KEY, MASTER_CHAT_SESSIONS_STALE_TIME_MS } from './keys';
import { listMasterChatSessions } from './master-chat-sessions.service';

export const masterChatSessionsQuery = queryOptions({
  queryKey: MASTER_CHAT_SESSIONS_QUERY_KEY,
  queryFn: listMasterChatSessions,
  staleTime: MASTER_CHAT_SESSIONS_STALE_TIME_MS,
});

export const useMasterChatSessions = ({ enabled = true }: { enabled?: boolean } = {}) =>
  useQuery({ ...masterChatSessionsQuery, enabled });
