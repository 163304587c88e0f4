/*
 * Binds the dialogue functions to one conversation id, so that the parts of a session don't have
 * to carry it. Calls are passed straight on, and nothing is caught or remembered here, so failures
 * reach the caller. The members take the id from the closure and not from `this`, which is why
 * `createDialogueSession` can hand `getState` on its own to the state cache.
 */
import type { ChatTalkHandoffRequest } from '@orlavo/shared-types/chat';
import * as dialogue from '../server/chat-dialogue.service';
import type { StreamOptions } from '../server/create-dialogue-stream';
import { streamChatDialogue, streamDialogueRequest } from '../server/dialogue-stream';

export type ConversationService = ReturnType<typeof createConversationService>;

/** The dialogue service as one conversation sees it. */
export const createConversationService = (id: string) => ({
  getState: (beforeCursor?: string) => dialogue.getChatDialogueState(id, beforeCursor),

  createAnalysis: (request: Parameters<typeof dialogue.createChatDialogueAnalysis>[1]) =>
    dialogue.createChatDialogueAnalysis(id, request),
  getAnalysis: (operationId: string) => dialogue.getChatDialogueAnalysisOperation(id, operationId),
  // The caller chooses the draw id, so that it can send the same one again after a lost answer.
  drawAnalysis: (operationId: string, drawId: string) =>
    dialogue.drawChatDialogueAnalysis(id, operationId, drawId),
  confirmAnalysis: (operationId: string, readingId: string, expectedRevision: number) =>
    dialogue.confirmChatDialogueAnalysis(id, operationId, readingId, expectedRevision),
  cancelAnalysis: (operationId: string) => dialogue.cancelChatDialogueAnalysis(id, operationId),

  getExecution: (sid: string) => dialogue.getChatDialogueExecution(id, sid),
  // An execution is recovered under its own sid, so that a repeated call recovers it once.
  recoverExecution: (sid: string) => dialogue.recoverChatDialogueExecution(id, sid, sid),
  cancelExecution: (sid: string) => dialogue.cancelChatDialogueExecution(id, sid),

  streamMessage: (request: Parameters<typeof streamChatDialogue>[1], options: StreamOptions) =>
    streamChatDialogue(id, request, options),
  streamHandoff: (request: ChatTalkHandoffRequest, options: StreamOptions) =>
    streamDialogueRequest(id, 'handoffs/stream', request, options),
});
