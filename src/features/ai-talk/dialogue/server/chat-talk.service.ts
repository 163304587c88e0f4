/*
 * Lists, reads and deletes saved conversations and looks up hand-offs. Each request goes through
 * `call`, which builds the URL and gives a recognised failure the server's own error code. The
 * answer is parsed outside it, so a schema mismatch reaches the caller as it was thrown.
 */
import {
  type ChatDialogueConversation,
  type ChatDialogueConversationListResponse,
  type ChatDialogueHandoffResponse,
  type ChatRoleId,
  type ChatTalkDeleteResponse,
  chatDialogueConversationListResponseSchema,
  chatDialogueConversationResponseSchema,
  chatDialogueErrorResponseSchema,
  chatDialogueHandoffResponseSchema,
  chatTalkDeleteResponseSchema,
  chatTalkErrorResponseSchema,
} from '@orlavo/shared-types/chat';
import { ApiError, apiDelete, apiGet, apiPath, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';

/**
 * The code serves as message, `code` and `errorCode` alike, while status and data come from the
 * failed request. Callers that test for `ApiError` catch this one too.
 */
export class ChatTalkServiceError extends ApiError {
  override name = 'ChatTalkServiceError';
  readonly errorCode: string;
  readonly retryable: boolean;

  constructor(errorCode: string, { status, data }: ApiError, retryable: boolean, requestId?: string) {
    super(errorCode, { status, code: errorCode, data, requestId });
    this.errorCode = errorCode;
    this.retryable = retryable;
  }
}

interface ChatConversationListParams {
  roleId?: ChatRoleId;
  titleQuery?: string;
  cursor?: string;
  limit?: number;
}

const conversationPath = (id: string) => apiPath`/chat/talk/conversations/${id}`;

export async function listChatTalkConversations(
  params: ChatConversationListParams = {},
): Promise<ChatDialogueConversationListResponse> {
  // Leaves out parameters without a value, as `String(undefined)` would send the word itself: `{
  // limit: 20, cursor: undefined }` becomes `limit=20`. Zero and the empty string are sent.
  const given = Object.entries(params).flatMap(([name, value]) =>
    value === undefined || value === null ? [] : [[name, String(value)]],
  );
  const answer = await call(apiGet, `/chat/talk/conversations?${new URLSearchParams(given)}`);
  return lenient(chatDialogueConversationListResponseSchema).parse(answer);
}

export const getChatTalkConversation = async (id: string): Promise<ChatDialogueConversation> =>
  chatDialogueConversationResponseSchema.parse(await call(apiGet, conversationPath(id))).conversation;

export const deleteChatTalkConversation = async (id: string): Promise<ChatTalkDeleteResponse> =>
  chatTalkDeleteResponseSchema.parse(await call(apiDelete, conversationPath(id)));

/** What became of a hand-off. Its record is null when the server never committed it. */
export const getChatTalkHandoff = async (
  id: string,
  operationId: string,
): Promise<ChatDialogueHandoffResponse> =>
  chatDialogueHandoffResponseSchema.parse(
    await call(apiGet, conversationPath(id) + apiPath`/handoffs/${operationId}`),
  );

async function call(send: (url: string) => Promise<unknown>, path: string): Promise<unknown> {
  try {
    // The `await` keeps a rejection inside this `try`; returned bare, it would skip the `catch`.
    return await send(buildApiUrl(path));
  } catch (failure) {
    throw failure instanceof ApiError ? toTalkError(failure) : failure;
  }
}

/**
 * Tries the dialogue format first, as it also tells whether to retry. The plainer talk format
 * counts as not retryable, and an unknown body leaves the error as it was.
 */
function toTalkError(error: ApiError): ApiError {
  const dialogue = chatDialogueErrorResponseSchema.safeParse(error.data);
  if (dialogue.success) {
    const { errorCode, retryable, requestId } = dialogue.data;
    return new ChatTalkServiceError(errorCode, error, retryable, requestId);
  }
  const talk = chatTalkErrorResponseSchema.safeParse(error.data);
  return talk.success ? new ChatTalkServiceError(talk.data.errorCode, error, false, error.requestId) : error;
}
