/*
 * Streams a hand-off from the request to the end of the new character's first answer. The stream
 * starts under the operation's id and the current role; the conversation event then gives it the
 * real sid, message id and role, and adds the bubble that later text fills. Every way out closes
 * the stream, and failures are passed on to the caller.
 */
import type { ChatDialogueSseEvent, ChatTalkHandoffRequest } from '@orlavo/shared-types/chat';
import { getFailureCode } from '../../chat-dialogue-error';
import { nextTurnSequences } from '../../timeline/transient-messages';
import type { DialogueCore } from '../core';
import type { ActiveStream } from '../fields';
import { changeTransients, closeStream, createAnswerWriter, openStream } from './answer-stream';

/** Hands the conversation to another character and follows its first answer. */
export const createRunHandoffStream = (core: DialogueCore) =>
  async function runHandoffStream(
    request: ChatTalkHandoffRequest,
    onEvent: (event: ChatDialogueSseEvent) => void,
  ): Promise<void> {
    const state = core.cache.read();
    // A hand-off that cannot start returns silently, without calling `onEvent`.
    if (core.fields.activeStream || core.fields.analysisCall || !state) return;

    const { stream, isCurrent } = openStream(core, {
      sid: request.operationId,
      role: state.conversation.currentRoleId,
      baseAnalysisId: null,
      handoffOperationId: request.operationId,
    });
    core.set({ errorCode: null });
    const answer = createAnswerWriter(core, stream);

    const follow = (event: ChatDialogueSseEvent) => {
      answer.take(event);
      if (event.event === 'conversation') accept(core, stream, event.data);
      if (event.event === 'error') {
        changeTransients(core, stream.sid, { status: 'failed' });
        core.set({ errorCode: event.data.errorCode });
      }
    };
    try {
      await core.service.streamHandoff(request, {
        signal: stream.abort.signal,
        // The caller hears every event, even after this stream has stopped counting for the
        // session.
        onEvent: (event) => {
          if (isCurrent()) follow(event);
          onEvent(event);
        },
      });
    } catch (failure) {
      // Text still waiting for its timer is drawn first, so the failed bubble keeps all that
      // arrived.
      answer.flush();
      if (isCurrent()) {
        changeTransients(core, stream.sid, { status: 'failed' });
        core.set({
          errorCode: getFailureCode(failure),
          // Before that, the stream has only the id of its operation, which no answer will ever carry.
          ...(stream.isAccepted && { unresolvedSid: stream.sid }),
        });
      }
      throw failure;
    } finally {
      closeStream(core, stream);
    }
  };

type AcceptedTurn = Extract<ChatDialogueSseEvent, { event: 'conversation' }>['data'];

function accept(
  core: DialogueCore,
  stream: ActiveStream,
  { sid, messageId, authorRoleId, conversation }: AcceptedTurn,
) {
  // Changed in place, because the active stream is recognised by identity and the writer reads the
  // ids from this object. It must happen before the conversation is applied, since a new state is
  // compared with the stream's role.
  Object.assign(stream, { isAccepted: true, sid, messageId, role: authorRoleId });
  // A repeated event finds its bubble here and adds no second one.
  if (core.fields.transients.every(({ id }) => id !== messageId)) {
    core.set({
      transients: [
        ...core.fields.transients,
        {
          kind: 'message',
          id: messageId,
          sid,
          analysisId: null,
          role: 'assistant',
          authorRoleId,
          status: 'streaming',
          content: '',
          createdAt: new Date(core.clock.now()).toISOString(),
          sequence: nextTurnSequences().answer,
        },
      ],
    });
  }
  const state = core.cache.read();
  // This shows the new character without waiting for the refresh, unless the cache already holds a
  // higher revision.
  if (state) core.cache.apply({ ...state, conversation, activeAnalysis: null });
  // The server's timeline says who was chosen and who has joined.
  core.tryRefresh();
}
