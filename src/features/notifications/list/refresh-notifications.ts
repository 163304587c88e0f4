import { queryClient } from '@/core/query-client';
import { invalidateMessageCenter } from '@/services/message-center-query';
import { notificationKeys } from './notification-keys';

/** The user's lists in every language, and the counts. */
export function refreshNotifications(userId: string): void {
  void queryClient.invalidateQueries({ queryKey: notificationKeys.user(userId) });
  void invalidateMessageCenter(queryClient, userId);
}
