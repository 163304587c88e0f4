/*
 * Wraps the direct messaging endpoints in typed functions. Where a function takes input for a
 * body, it parses that body with the request schema before the call, so bad input rejects without
 * reaching the network. The answer is then parsed too, so callers receive data of the agreed shape
 * or a rejected promise. The functions keep no state; caching and refreshing belong to the hooks
 * that call them.
 */
import {
  type ClearDirectConversationsRequest,
  type CreateDirectConversationRequest,
  type CreateDirectMessageSendIntentRequest,
  clearDirectConversationsRequestSchema,
  clearDirectConversationsResponseSchema,
  createDirectConversationRequestSchema,
  createDirectConversationResponseSchema,
  createDirectMessageSendIntentRequestSchema,
  createDirectMessageSendIntentResponseSchema,
  directConversationAuthResponseSchema,
  directConversationPageResponseSchema,
  directMessagePageResponseSchema,
  getDirectConversationResponseSchema,
  hideDirectConversationResponseSchema,
  markDirectConversationReadRequestSchema,
  markDirectConversationReadResponseSchema,
  type ReportAndBlockDirectConversationRequest,
  reportAndBlockDirectConversationRequestSchema,
  reportAndBlockDirectConversationResponseSchema,
} from '@orlavo/shared-types/direct-message';
import { apiDelete, apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';

/**
 * Used for the collection itself, while urlOf addresses a single conversation.
 */
const CONVERSATIONS = '/direct-messages/conversations';

/**
 * The suffix is appended after apiPath has built the path, so it must bring its own leading slash.
 */
const urlOf = (conversationId: string, rest = '') =>
  buildApiUrl(apiPath`/direct-messages/conversations/${conversationId}` + rest);
/**
 * A missing or empty cursor is left out altogether: a limit of 20 gives "limit=20", and with
 * cursor "abc" it gives "limit=20&cursor=abc".
 */
const pageQuery = (limit: number, cursor?: string) =>
  new URLSearchParams({ limit: String(limit), ...(cursor && { cursor }) });

export async function createDirectConversationAuth(conversationId: string) {
  return directConversationAuthResponseSchema.parse(await apiPost(urlOf(conversationId, '/auth')));
}

export async function createDirectConversation(request: CreateDirectConversationRequest) {
  const body = createDirectConversationRequestSchema.parse(request);
  return createDirectConversationResponseSchema.parse(await apiPost(buildApiUrl(CONVERSATIONS), body));
}

/**
 * Reads the conversation with a GET; enterDirectConversation gets the same response shape through
 * a POST.
 */
export async function getDirectConversation(conversationId: string) {
  return getDirectConversationResponseSchema.parse(await apiGet(urlOf(conversationId)));
}

/**
 * useDirectConversation fetches through this call, so a refetch of that query posts again.
 */
export async function enterDirectConversation(conversationId: string) {
  return getDirectConversationResponseSchema.parse(await apiPost(urlOf(conversationId, '/enter')));
}

/**
 * Pages go through lenient before parsing, unlike the answers about a single conversation.
 */
export async function listDirectConversations(limit = 20, cursor?: string) {
  const url = buildApiUrl(`${CONVERSATIONS}?${pageQuery(limit, cursor)}`);
  return lenient(directConversationPageResponseSchema).parse(await apiGet(url));
}

/**
 * useDirectMessages passes the id alone, so it gets one page of up to 50 messages, asked for
 * without a cursor.
 */
export async function listDirectMessages(conversationId: string, limit = 50, cursor?: string) {
  const url = urlOf(conversationId, `/messages?${pageQuery(limit, cursor)}`);
  return lenient(directMessagePageResponseSchema).parse(await apiGet(url));
}

export async function createDirectMessageSendIntent(
  conversationId: string,
  request: CreateDirectMessageSendIntentRequest,
) {
  const body = createDirectMessageSendIntentRequestSchema.parse(request);
  const url = urlOf(conversationId, '/send-intents');
  return createDirectMessageSendIntentResponseSchema.parse(await apiPost(url, body));
}

/**
 * The bare number is wrapped into the request object first, so the schema checks it before it is
 * sent.
 */
export async function markDirectConversationRead(conversationId: string, lastReadSequence: number) {
  const body = markDirectConversationReadRequestSchema.parse({ lastReadSequence });
  return markDirectConversationReadResponseSchema.parse(await apiPost(urlOf(conversationId, '/read'), body));
}

/**
 * Sends a DELETE to the same address that getDirectConversation reads.
 */
export async function hideDirectConversation(conversationId: string) {
  return hideDirectConversationResponseSchema.parse(await apiDelete(urlOf(conversationId)));
}

export async function clearDirectConversations(request: ClearDirectConversationsRequest) {
  const body = clearDirectConversationsRequestSchema.parse(request);
  return clearDirectConversationsResponseSchema.parse(
    await apiPost(buildApiUrl('/direct-messages/clear'), body),
  );
}

/**
 * The request must already carry its operationId; useReportAndBlockDirectConversation adds one.
 */
export async function reportAndBlockDirectConversation(
  conversationId: string,
  request: ReportAndBlockDirectConversationRequest,
) {
  const body = reportAndBlockDirectConversationRequestSchema.parse(request);
  const url = urlOf(conversationId, '/report-and-block');
  return reportAndBlockDirectConversationResponseSchema.parse(await apiPost(url, body));
}
