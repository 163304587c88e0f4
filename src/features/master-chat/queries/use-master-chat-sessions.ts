/*
 * One options object holds the key, the fetcher and the stale time, so whoever uses it shares a
 * cache entry with the hook, which adds just the switch.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import { listMasterChatSessions } from '../services/master-chat.service';
import { MASTER_CHAT_SESSIONS_QUERY_KEY, MASTER_CHAT_SESSIONS_STALE_TIME_MS } from './keys';

export const masterChatSessionsQuery = queryOptions({
  queryKey: MASTER_CHAT_SESSIONS_QUERY_KEY,
  queryFn: listMasterChatSessions,
  staleTime: MASTER_CHAT_SESSIONS_STALE_TIME_MS,
});

export const useMasterChatSessions = ({ enabled = true }: { enabled?: boolean } = {}) =>
  useQuery({ ...masterChatSessionsQuery, enabled });
