/*
 * Asks the server for chat sessions and messaging credentials. Each function builds its URL, sends
 * the request and parses the answer with the shared schema, so an answer of another shape rejects
 * instead of reaching the caller.
 */
import {
  createMasterChatAuthResponseSchema,
  getMasterChatSessionResponseSchema,
  listMasterChatSessionsResponseSchema,
  type MasterChatCredential,
  masterChatSessionIdSchema,
} from '@orlavo/shared-types/master-chat';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';

/**
 * The id is parsed before it enters the path, so a malformed one fails without a request. The
 * action is appended to the finished URL, giving /auth after the id.
 */
const sessionUrl = (sessionId: string, action = '') =>
  buildApiUrl(apiPath`/master-chat/sessions/${masterChatSessionIdSchema.parse(sessionId)}` + action);

export async function getMasterChatSession(sessionId: string) {
  return getMasterChatSessionResponseSchema.parse(await apiGet(sessionUrl(sessionId)));
}

/** Every consultation in which the user takes part, as customer or as master. */
export async function listMasterChatSessions() {
  return listMasterChatSessionsResponseSchema.parse(await apiGet(buildApiUrl('/master-chat/sessions')));
}

export async function createMasterChatAuth(sessionId: string) {
  return createMasterChatAuthResponseSchema.parse(await apiPost(sessionUrl(sessionId, '/auth')));
}

/** The user's messaging login outside any one consultation. */
export async function createTencentCommunicationAuth() {
  const answer = await apiPost(buildApiUrl('/master-chat/tencent-auth'));
  return createMasterChatAuthResponseSchema.parse(answer).credentials[0] as MasterChatCredential;
}
