/*
 * Fetches one message center summary for each pair of user and locale, and waits while no user id
 * is known.
 */
import { useQuery } from '@tanstack/react-query';
import { useUserId } from '@/store/auth.store';
import { useLocaleStore } from '@/store/locale.store';
import { getMessageCenterSummary, messageCenterQueryKey } from '../services/message-center.service';

export function useMessageCenter() {
  const userId = useUserId();
  const locale = useLocaleStore((state) => state.locale);
  return useQuery({
    queryKey: messageCenterQueryKey(userId, locale),
    // The arrow function keeps React Query's context object from being passed to the service as an
    // argument.
    queryFn: () => getMessageCenterSummary(),
    enabled: userId !== undefined,
  });
}
