import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { useInfiniteQuery, useMutation } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { queryClient } from '@/core/query-client';
import { useTranslation } from '@/i18n';
import { getUserId, useUserId } from '@/store/auth.store';
import { chatTalkKeys } from '../dialogue/chat-talk-keys';
import { deleteChatTalkConversation, listChatTalkConversations } from '../dialogue/server/chat-talk.service';
import { deleteCachedChatHistory, getTalkFingerprint } from './chat-history-cache';

export type ChatHistory = ReturnType<typeof useChatHistory>;

/** The user's conversations, searched, filtered and loaded page by page while `enabled`. */
export function useChatHistory(enabled: boolean, onDeleted?: (id: string) => void) {
  const { t } = useTranslation('chat');
  const userId = useUserId() ?? null;
  const [query, onQueryChange] = useState('');
  const [selectedRoleId, onRoleChange] = useState<ChatRoleId>();

  const list = useInfiniteQuery({
    queryKey: [...chatTalkKeys.lists(userId), { query, selectedRoleId }],
    queryFn: ({ pageParam }) =>
      listChatTalkConversations({ titleQuery: query.trim(), roleId: selectedRoleId, cursor: pageParam }),
    initialPageParam: undefined as string | undefined,
    getNextPageParam: ({ nextCursor }) => nextCursor,
    enabled: enabled && userId !== null,
  });
  const deletion = useDeletion(userId, onDeleted);

  return {
    conversations: list.data?.pages.flatMap(({ conversations }) => conversations) ?? [],
    query,
    onQueryChange,
    selectedRoleId,
    onRoleChange,
    isLoading: list.isLoading,
    isLoadingMore: list.isFetchingNextPage,
    hasMore: list.hasNextPage,
    onLoadMore: () => {
      if (!list.isFetchingNextPage) void list.fetchNextPage();
    },
    onRetry: () => void list.refetch(),
    error: list.isError ? t('errors.generic') : null,
    deleteError: deletion.hasFailed ? t('errors.generic') : null,
    deletingId: deletion.deletingId,
    onDelete: deletion.start,
  };
}

interface Deletion {
  id: string;
  /** Whoever signs in meanwhile isn't told, and keeps what is cached. */
  owner: string;
}

function useDeletion(userId: string | null, onDeleted?: (id: string) => void) {
  const isRunning = useRef(false);
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const { mutate, variables, isPending, isError } = useMutation({
    mutationFn: ({ id }: Deletion) => deleteChatTalkConversation(id),
    onSuccess: (_, { id, owner }) => {
      forgetConversation(id, owner);
      const isStillTheirs = getUserId() === owner;
      if (isMounted.current && isStillTheirs) onDeleted?.(id);
    },
    onSettled: () => {
      isRunning.current = false;
    },
  });

  const isOwn = variables?.owner === userId;
  return {
    deletingId: isPending && isOwn ? variables.id : null,
    hasFailed: isError && isOwn,
    start: (id: string) => {
      if (!userId || isRunning.current) return;
      isRunning.current = true;
      mutate({ id, owner: userId });
    },
  };
}

function forgetConversation(id: string, ownerUserId: string) {
  deleteCachedChatHistory({ ownerUserId, contextFingerprint: getTalkFingerprint(id) });
  queryClient.removeQueries({ queryKey: chatTalkKeys.conversation(ownerUserId, id), exact: true });
  queryClient.removeQueries({ queryKey: chatTalkKeys.timeline(ownerUserId, id), exact: true });
  void queryClient.invalidateQueries({ queryKey: chatTalkKeys.lists(ownerUserId) });
}
