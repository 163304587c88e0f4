/*
 * Decides where a consultation opens, where the entry to all of them leads, and how much time one
 * has left. A single consultation is opened directly through the same route its card uses.
 */
import type { OngoingConsultationItem } from '@orlavo/shared-types/order';
import type { Href } from 'expo-router';
import { getServerNow } from '@/core/time/countdown';

export const buildOngoingConsultationRoute = (item: OngoingConsultationItem): Href =>
  item.type === 'voice'
    ? { pathname: '/realtime-call-room', params: { action: 'join', sessionId: item.voiceSessionId } }
    : { pathname: '/master-chat/[sessionId]', params: { sessionId: item.masterChatSessionId } };

export function resolveOngoingConsultationsEntryRoute(
  items: readonly OngoingConsultationItem[],
): Href | null {
  if (items.length > 1) return '/ongoing-consultations';
  return items[0] ? buildOngoingConsultationRoute(items[0]) : null;
}

export function formatConsultationTimeLeft(
  endsAt: string,
  serverNow: string,
  now = Date.now(),
  receivedAtMs = now,
) {
  const leftMs = Date.parse(endsAt) - getServerNow({ serverNow, receivedAtMs }, now);
  // An unreadable date makes leftMs NaN, which fails the comparison and gives 0 like a past end.
  // Part minutes are cut off: 5,400,000 ms is 90 minutes, or 1:30, and 59,999 ms is 0.
  const minutes = leftMs > 0 ? Math.floor(leftMs / 60_000) : 0;
  return { hours: Math.floor(minutes / 60), minutes: minutes % 60 };
}
