/*
 * Posts a message or a hand-off and passes the events of the streamed answer to the caller. Text
 * goes from the reader to the parser, and each event found there is checked for its place before
 * `onEvent` sees it. The session is captured at the start and compared again as the work goes on,
 * so an aborted request or a changed session ends in CANCELLED instead of reaching the caller as
 * an answer.
 */
import {
  type ChatDialogueSendInput,
  type ChatDialogueSseEvent,
  type ChatTalkHandoffRequest,
  chatDialogueErrorResponseSchema,
  chatDialogueSendRequestSchema,
} from '@orlavo/shared-types/chat';
import type { postForStream, StreamedAnswer } from '@/platform/streaming';
import { apiPath, buildApiUrl } from '@/services/api';
import type { captureAuthGeneration } from '@/services/auth';
import { ChatDialogueError } from '../chat-dialogue-error';
import { createDialogueSseParser } from './dialogue-sse-parser';
import { createDialogueStreamOrder } from './dialogue-stream-order';

interface StreamSetup {
  post: typeof postForStream;
  captureAuthGeneration: typeof captureAuthGeneration;
  getAccessToken: () => string | undefined;
  /** Gives the token of the refreshed session, if there is one. */
  refreshAccessToken: () => Promise<string | undefined>;
}

export interface StreamOptions {
  signal: AbortSignal;
  onEvent: (event: ChatDialogueSseEvent) => void;
}

type StreamBody = ChatDialogueSendInput | ChatTalkHandoffRequest;

export function createDialogueStream(setup: StreamSetup) {
  /** Resolves once the answer is over, be it complete or given up with an "error" event. */
  async function streamDialogueRequest(
    conversationId: string,
    path: 'messages/stream' | 'handoffs/stream',
    body: StreamBody,
    { signal, onEvent }: StreamOptions,
  ): Promise<void> {
    const generation = setup.captureAuthGeneration();
    const ensureCurrent = () => {
      if (signal.aborted || !generation.isCurrent()) throw new ChatDialogueError('CANCELLED');
    };

    const url = buildApiUrl(`${apiPath`/chat/talk/conversations/${conversationId}`}/${path}`);
    const send = async (token?: string) => {
      ensureCurrent();
      const headers: Record<string, string> = {
        Accept: 'text/event-stream',
        'Content-Type': 'application/json',
      };
      if (token) headers.Authorization = `Bearer ${token}`;
      const answer = await setup.post(url, { headers, body: JSON.stringify(body), signal });
      ensureCurrent();
      return answer;
    };

    let answer = await send(setup.getAccessToken());
    // One refresh at most: the same body goes out again with the new token. Without a token, or
    // with a second 401, the status check below turns the answer into an error.
    if (answer.status === 401) {
      const token = await setup.refreshAccessToken();
      if (token) answer = await send(token);
      ensureCurrent();
    }
    if (answer.status < 200 || answer.status > 299) throw await readRefusal(answer);

    const order = createDialogueStreamOrder({ conversationId, ...body });
    const parser = createDialogueSseParser((event) => {
      ensureCurrent();
      // Checked first, so that a misplaced event throws before the caller has acted on it.
      order.check(event);
      onEvent(event);
    });
    await readToEnd(answer, signal, (text) => {
      ensureCurrent();
      // The last event may lack its blank line, and `finish` still delivers it.
      if (text === null) parser.finish();
      else parser.feed(text);
      return order.isOver();
    });
    ensureCurrent();
    // The body ended with neither "done" nor "error", so the outcome of the turn is open and the
    // caller has to find it out.
    if (!order.isOver()) throw new ChatDialogueError('EXECUTION_UNKNOWN', true);
  }

  return {
    streamDialogueRequest,
    streamChatDialogue: async (
      conversationId: string,
      request: ChatDialogueSendInput,
      options: StreamOptions,
    ): Promise<void> =>
      streamDialogueRequest(
        conversationId,
        'messages/stream',
        chatDialogueSendRequestSchema.parse(request),
        options,
      ),
  };
}

/**
 * A body in the known error format means that the server refused the request, which the third
 * argument marks. Anything else, unreadable JSON included, becomes PROTOCOL_ERROR.
 */
async function readRefusal(answer: StreamedAnswer): Promise<ChatDialogueError> {
  const body = chatDialogueErrorResponseSchema.safeParse(await answer.readJson().catch(() => null));
  if (!body.success) return new ChatDialogueError('PROTOCOL_ERROR');
  return new ChatDialogueError(body.data.errorCode, body.data.retryable, true);
}

/** Hands over each piece of text, and null at the end of the body, until `take` has had enough. */
async function readToEnd(
  answer: StreamedAnswer,
  signal: AbortSignal,
  take: (text: string | null) => boolean,
): Promise<void> {
  const reader = answer.readText();
  if (!reader) throw new ChatDialogueError('PROTOCOL_ERROR');
  // An abort has to end a read that is still waiting. The listener is removed by the same function
  // reference, and `cancel` is called here without its object.
  signal.addEventListener('abort', reader.cancel, { once: true });
  try {
    let text: string | null;
    do {
      text = await reader.read();
    } while (!take(text) && text !== null);
  } finally {
    signal.removeEventListener('abort', reader.cancel);
    reader.cancel();
  }
}
