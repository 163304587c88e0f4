/*
 * Wraps the service's write calls in mutations and refreshes the cached queries that each success
 * makes stale. The shared useRefresh supplies two refreshers, one for the message center and one
 * for the direct conversations, and each hook picks what it needs.
 */
import type {
  CreateDirectConversationRequest,
  CreateDirectMessageSendIntentRequest,
  ReportAndBlockDirectConversationRequest,
} from '@orlavo/shared-types/direct-message';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { newUuid } from '@/platform/ids';
import { invalidateMessageCenter } from '@/services/message-center-query';
import { useUserId } from '@/store/auth.store';
import {
  createDirectConversation,
  createDirectMessageSendIntent,
  markDirectConversationRead,
  reportAndBlockDirectConversation,
} from './direct-messaging.service';
import { DIRECT_CONVERSATIONS_QUERY_KEY } from './keys';

function useRefresh() {
  const queryClient = useQueryClient();
  const userId = useUserId();
  return {
    // The promise is dropped, so a mutation does not stay pending while the message center
    // reloads.
    center: () => void invalidateMessageCenter(queryClient, userId),
    // The root key matches by prefix, so conversations and messages are both refreshed. The
    // promise is returned, which keeps a mutation that uses it pending until the active queries
    // have refetched.
    conversations: () => queryClient.invalidateQueries({ queryKey: DIRECT_CONVERSATIONS_QUERY_KEY }),
  };
}

export function useCreateDirectConversation() {
  return useMutation({
    mutationFn: (request: CreateDirectConversationRequest) => createDirectConversation(request),
    onSuccess: useRefresh().center,
  });
}

export function useSendDirectMessage(conversationId: string) {
  return useMutation({
    mutationFn: (request: CreateDirectMessageSendIntentRequest) =>
      createDirectMessageSendIntent(conversationId, request),
    onSuccess: useRefresh().center,
  });
}

export function useMarkDirectConversationRead(conversationId: string) {
  const refresh = useRefresh();
  return useMutation({
    mutationFn: (lastReadSequence: number) => markDirectConversationRead(conversationId, lastReadSequence),
    // The message center is refreshed only after the conversations have been.
    onSuccess: () => refresh.conversations().then(refresh.center),
  });
}

export function useReportAndBlockDirectConversation(conversationId: string) {
  return useMutation({
    // The operation id is made here, on each run of the function, so callers leave it out of the
    // report.
    mutationFn: (report: Omit<ReportAndBlockDirectConversationRequest, 'operationId'>) =>
      reportAndBlockDirectConversation(conversationId, { ...report, operationId: newUuid() }),
    onSuccess: useRefresh().conversations,
  });
}
