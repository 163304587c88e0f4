/*
 * Makes the message center's requests: reading a page of the summary, clearing it, and marking new
 * followers as read. Each answer is parsed by its schema, so one that doesn't fit rejects the
 * promise instead of reaching the caller.
 */
import {
  type ClearMessageCenterRequest,
  clearMessageCenterRequestSchema,
  clearMessageCenterResponseSchema,
  type MessageCenterSummaryResponse,
  markFollowersReadResponseSchema,
  messageCenterSummaryResponseSchema,
} from '@orlavo/shared-types/message-center';
import { apiGet, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';

const PAGE_SIZE = 20;

export async function getMessageCenterSummary(cursor?: string): Promise<MessageCenterSummaryResponse> {
  // Without a cursor the spread adds nothing and the query is just limit=20, which asks for the
  // first page; otherwise the cursor is added and escaped by URLSearchParams.
  const query = new URLSearchParams({ limit: String(PAGE_SIZE), ...(cursor && { cursor }) });
  return lenient(messageCenterSummaryResponseSchema).parse(
    await apiGet(buildApiUrl(`/message-center/summary?${query}`)),
  );
}

export async function clearMessageCenter(request: ClearMessageCenterRequest) {
  // Parsed before sending, so a malformed request fails here without a call to the server.
  const body = clearMessageCenterRequestSchema.parse(request);
  return clearMessageCenterResponseSchema.parse(await apiPost(buildApiUrl('/message-center/clear'), body));
}

export async function markNewFollowersRead() {
  return markFollowersReadResponseSchema.parse(
    await apiPost(buildApiUrl('/message-center/categories/new_followers/read')),
  );
}
