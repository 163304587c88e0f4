/*
 * Sends the requests of a chat dialogue to the server. Where a request has a schema, it is parsed
 * first, so bad input rejects before anything is sent; the answer is parsed as well, so a caller
 * gets a checked record or a rejected promise. No state is kept here: the ids come in with each
 * call, and each step of an analysis answers with the operation as it then stands.
 */
import {
  type ChatAgentCatalogResponse,
  type ChatDialogueAnalysisCreateInput,
  type ChatDialogueAnalysisOperation,
  type ChatDialogueConversation,
  type ChatDialogueCreateConversationRequest,
  type ChatDialogueExecution,
  type ChatDialogueStateResponse,
  type ChatTalkCancelResponse,
  chatAgentCatalogQuerySchema,
  chatAgentCatalogResponseSchema,
  chatDialogueAnalysisConfirmRequestSchema,
  chatDialogueAnalysisCreateRequestSchema,
  chatDialogueAnalysisDrawRequestSchema,
  chatDialogueAnalysisOperationResponseSchema,
  chatDialogueConversationSchema,
  chatDialogueCreateConversationRequestSchema,
  chatDialogueExecutionResponseSchema,
  chatDialogueRecoverRequestSchema,
  chatDialogueStateResponseSchema,
  chatTalkCancelResponseSchema,
} from '@orlavo/shared-types/chat';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { z } from 'zod';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';

export type ChatDialogueState = ChatDialogueStateResponse;

const conversationPath = (conversationId: string) => apiPath`/chat/talk/conversations/${conversationId}`;
const operationPath = (conversationId: string, operationId: string) =>
  conversationPath(conversationId) + apiPath`/analyses/operations/${operationId}`;
const executionPath = (conversationId: string, sid: string) =>
  conversationPath(conversationId) + apiPath`/executions/${sid}`;

const get = (path: string) => apiGet(buildApiUrl(path));
const post = (path: string, body: unknown) => apiPost(buildApiUrl(path), body);

const readOperation = (answer: unknown): ChatDialogueAnalysisOperation =>
  chatDialogueAnalysisOperationResponseSchema.parse(answer).operation;
const readExecution = (answer: unknown): ChatDialogueExecution =>
  chatDialogueExecutionResponseSchema.parse(answer).execution;

/**
 * Reads through `lenient`, so fields the schema doesn't know are passed over instead of failing
 * the whole catalogue. For 'en' the path is `/chat/agents?locale=en`.
 */
export async function loadChatAgentCatalog(locale: TranslationLanguage): Promise<ChatAgentCatalogResponse> {
  const query = chatAgentCatalogQuerySchema.parse({ locale });
  return lenient(chatAgentCatalogResponseSchema).parse(
    await get(`/chat/agents?locale=${encodeURIComponent(query.locale)}`),
  );
}

// What else the answer carries is of no interest here.
const createdConversationSchema = z.object({ conversation: chatDialogueConversationSchema });

export async function createChatDialogueConversation(
  request: ChatDialogueCreateConversationRequest,
): Promise<ChatDialogueConversation> {
  const body = chatDialogueCreateConversationRequestSchema.parse(request);
  return createdConversationSchema.parse(await post('/chat/talk/conversations', body)).conversation;
}

export async function getChatDialogueState(
  conversationId: string,
  beforeCursor?: string,
): Promise<ChatDialogueState> {
  // Without a cursor the query is left out altogether. A cursor of 'a b' gives
  // `?beforeCursor=a+b`, while an empty string still counts as a cursor and gives
  // `?beforeCursor=`.
  const query = beforeCursor === undefined ? '' : `?${new URLSearchParams({ beforeCursor })}`;
  return chatDialogueStateResponseSchema.parse(
    await get(`${conversationPath(conversationId)}/state${query}`),
  );
}

export async function createChatDialogueAnalysis(
  conversationId: string,
  request: ChatDialogueAnalysisCreateInput,
): Promise<ChatDialogueAnalysisOperation> {
  // The request carries an operation id picked by the caller, so the operation can still be asked
  // for when the answer to this post is lost.
  const body = chatDialogueAnalysisCreateRequestSchema.parse(request);
  return readOperation(await post(`${conversationPath(conversationId)}/analyses`, body));
}

export const getChatDialogueAnalysisOperation = async (conversationId: string, operationId: string) =>
  readOperation(await get(operationPath(conversationId, operationId)));

/**
 * A caller that lost the answer repeats the call with the same `drawId`; a new id asks for another
 * draw.
 */
export async function drawChatDialogueAnalysis(conversationId: string, operationId: string, drawId: string) {
  const body = chatDialogueAnalysisDrawRequestSchema.parse({ drawId });
  return readOperation(await post(`${operationPath(conversationId, operationId)}/draw`, body));
}

/**
 * Names the reading and the revision the caller expects. The operation that comes back may still
 * be registering, so the caller has to ask again until it is ready.
 */
export async function confirmChatDialogueAnalysis(
  conversationId: string,
  operationId: string,
  readingId: string,
  expectedRevision: number,
) {
  const body = chatDialogueAnalysisConfirmRequestSchema.parse({ readingId, expectedRevision });
  return readOperation(await post(`${operationPath(conversationId, operationId)}/confirm`, body));
}

/**
 * A resolved call doesn't prove that the cancel worked: the status may be another, such as
 * `awaiting_confirmation`, so callers must look at it.
 */
export const cancelChatDialogueAnalysis = async (conversationId: string, operationId: string) =>
  readOperation(await post(`${operationPath(conversationId, operationId)}/cancel`, {}));

export const getChatDialogueExecution = async (conversationId: string, sid: string) =>
  readExecution(await get(executionPath(conversationId, sid)));

export async function recoverChatDialogueExecution(conversationId: string, sid: string, operationId: string) {
  const body = chatDialogueRecoverRequestSchema.parse({ operationId });
  return readExecution(await post(`${executionPath(conversationId, sid)}/recover`, body));
}

/**
 * Here the sid goes in the body, not in the path as for the other execution calls, and the answer
 * has a schema of its own.
 */
export const cancelChatDialogueExecution = async (
  conversationId: string,
  sid: string,
): Promise<ChatTalkCancelResponse> =>
  chatTalkCancelResponseSchema.parse(await post(`${conversationPath(conversationId)}/cancel`, { sid }));
