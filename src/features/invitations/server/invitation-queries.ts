/*
 * Wraps the invitation requests in React Query hooks. The user's id is part of each key, so one
 * account's cached data isn't shown to another, and without an id the queries stay disabled.
 */
import type { InvitationHistoryResponse } from '@orlavo/shared-types/invitation';
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useUserId } from '@/store/auth.store';
import { ensureMyInvitation, getMyInvitationChildren, getMyInvitationHistory } from './invitation.service';

const SUMMARY_FRESH_MS = 30_000;
const PAGE_SIZE = 20;

const root = ['profile', 'invitation'] as const;

export const invitationKeys = {
  root,
  summary: (userId: string) => [...root, userId, 'summary'] as const,
  history: (userId: string) => [...root, userId, 'history'] as const,
  // Starts with the history key, so invalidating a user's history by prefix reaches the loaded
  // branches too.
  children: (userId: string, nodeId: string) => [...root, userId, 'history', 'children', nodeId] as const,
};

const paging = {
  initialPageParam: undefined as string | undefined,
  // A null cursor tells React Query that there is no further page.
  getNextPageParam: (page: InvitationHistoryResponse) => page.nextCursor,
};

export function useInvitationSummary() {
  const userId = useUserId() ?? '';
  // The query function sends a PUT, and the fresh time keeps a remount within 30 seconds from
  // sending another.
  return useQuery({
    queryKey: invitationKeys.summary(userId),
    queryFn: ensureMyInvitation,
    staleTime: SUMMARY_FRESH_MS,
    enabled: userId !== '',
  });
}

export function useInvitationHistory() {
  const userId = useUserId() ?? '';
  return useInfiniteQuery({
    ...paging,
    queryKey: invitationKeys.history(userId),
    queryFn: ({ pageParam: cursor }) => getMyInvitationHistory({ cursor, limit: PAGE_SIZE }),
    enabled: userId !== '',
  });
}

export function useInvitationChildren(nodeId: string, enabled: boolean) {
  const userId = useUserId() ?? '';
  return useInfiniteQuery({
    ...paging,
    queryKey: invitationKeys.children(userId, nodeId),
    queryFn: ({ pageParam: cursor }) => getMyInvitationChildren(nodeId, { cursor, limit: PAGE_SIZE }),
    enabled: enabled && userId !== '' && nodeId !== '',
  });
}
