/*
 * Fetches one page of the message center's summary, up to 20 entries from an optional cursor, and
 * parses the answer so that one of another shape throws here.
 */
import {
  type MessageCenterSummaryResponse,
  messageCenterSummaryResponseSchema,
} from '@orlavo/shared-types/message-center';
import { apiGet, buildApiUrl } from '@/services/api';

const PAGE_SIZE = 20;

/**
 * The user id stands second so that invalidating by ['message-center', userId] matches in whatever
 * locale.
 */
export const messageCenterQueryKey = (userId: string | undefined, locale: string) =>
  ['message-center', userId, locale, 'summary'] as const;

export async function getMessageCenterSummary(cursor?: string): Promise<MessageCenterSummaryResponse> {
  const query = new URLSearchParams({ limit: String(PAGE_SIZE), ...(cursor && { cursor }) });
  return messageCenterSummaryResponseSchema.parse(
    await apiGet(buildApiUrl(`/message-center/summary?${query}`)),
  );
}
