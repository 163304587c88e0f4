/*
 * Wraps clearing the message center and hiding a conversation as mutations that refresh the
 * affected queries once the server has agreed. Neither changes the cache beforehand, so a failure
 * needs no rollback here.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { hideDirectConversation } from '@/features/direct-messaging/public/service';
import { updateMarketingInbox } from '@/features/marketing/public/content';
import { notificationKeys } from '@/features/notifications/public/list';
import { newUuid } from '@/platform/ids';
import { invalidateMessageCenter } from '@/services/message-center-query';
import { useUserId } from '@/store/auth.store';
import { clearMessageCenter } from './message-center.service';

export function useClearMessageCenter() {
  const queryClient = useQueryClient();
  const userId = useUserId();
  return useMutation({
    // Each run sends a newly made operationId.
    mutationFn: () => clearMessageCenter({ operationId: newUuid() }),
    async onSuccess() {
      // Here, where it happens also if the page has been left.
      updateMarketingInbox('dismiss').catch(() => {});
      // Awaited, so the mutation stays pending until this has settled. The notification list below
      // is refreshed without waiting, and only when there is a user id to build its key from.
      await invalidateMessageCenter(queryClient, userId);
      if (userId) void queryClient.invalidateQueries({ queryKey: notificationKeys.user(userId) });
    },
  });
}

export function useHideDirectConversation() {
  const queryClient = useQueryClient();
  const userId = useUserId();
  return useMutation({
    mutationFn: (conversationId: string) => hideDirectConversation(conversationId),
    // Returning the promise keeps mutateAsync pending until the invalidation has settled; the
    // screen relies on this before it stops hiding the row itself.
    onSuccess: () => invalidateMessageCenter(queryClient, userId),
  });
}
