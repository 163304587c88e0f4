import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { queryClient } from '@/core/query-client';
import { toDeviceClock } from '@/core/time/server-time';

export const PENDING_TEXT_CONSULTATION_ALERTS_QUERY_KEY = [
  'master-chat',
  'pending-text-consultation-alerts',
] as const;

const POLL_MS = 10_000;

// The root layout mounts this query's readers: the service and its contracts come when it first asks.
const listAlerts = async () =>
  (await import('../session/master-chat.service')).listPendingTextConsultationAlerts();

/** The paid orders that wait for this master's first reply. */
export const usePendingTextConsultationAlerts = ({ enabled = true }: { enabled?: boolean } = {}) =>
  useQuery({
    queryKey: PENDING_TEXT_CONSULTATION_ALERTS_QUERY_KEY,
    queryFn: listAlerts,
    staleTime: 0,
    refetchInterval: POLL_MS,
    placeholderData: keepPreviousData,
    enabled,
  });

/** Asks anew once an order has its first reply, or is over: nobody is urged to answer what they have just answered. */
export function useAlertsAfterReply(isAnswered: boolean) {
  useEffect(() => {
    if (isAnswered)
      void queryClient.invalidateQueries({ queryKey: PENDING_TEXT_CONSULTATION_ALERTS_QUERY_KEY });
  }, [isAnswered]);
}

/** Whether an order's banner is on screen. It asks the server nothing. */
export function usePendingConsultationPresentationBusy(): boolean {
  const { data } = usePendingTextConsultationAlerts({ enabled: false });
  return data?.alerts.some(({ deadlineAt }) => toDeviceClock(deadlineAt) > Date.now()) ?? false;
}
