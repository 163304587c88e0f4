/*
 * Keeps the active stream and the local bubbles it fills. Opening a stream makes it the active
 * one, the writer gathers its text and draws it in batches, and closing it asks for a fresh server
 * state. Everything hangs on the identity of the stream object: it may be changed in place, but a
 * copy would no longer count as active.
 */
import type { ChatDialogueSseEvent } from '@orlavo/shared-types/chat';
import { localMessageId, type TransientMessage } from '../../timeline/transient-messages';
import type { DialogueCore } from '../core';
import type { ActiveStream } from '../fields';

// Models write faster than anybody reads. Rendering twenty times a second keeps typing and scrolling smooth.
const DRAW_INTERVAL = 50;

/** Changes the local bubbles of a turn: all of them, or those of one side. */
export const changeTransients = (
  core: DialogueCore,
  sid: string,
  change: Partial<TransientMessage>,
  role?: TransientMessage['role'],
) =>
  core.set({
    transients: core.fields.transients.map((message) =>
      message.sid === sid && (!role || message.role === role) ? { ...message, ...change } : message,
    ),
  });

export const removeTransients = (core: DialogueCore, sid: string) =>
  core.set({ transients: core.fields.transients.filter((message) => message.sid !== sid) });

/** Starts a stream. What it brings counts only while `isCurrent` says so. */
export function openStream(
  core: DialogueCore,
  details: Pick<ActiveStream, 'sid' | 'role' | 'baseAnalysisId' | 'handoffOperationId'>,
) {
  const stream: ActiveStream = {
    ...details,
    messageId: localMessageId('assistant', details.sid),
    isAccepted: false,
    abort: new AbortController(),
  };
  const isFresh = core.beginWork();
  core.set({ activeStream: stream, progressStage: null });
  return { stream, isCurrent: () => isFresh() && core.fields.activeStream === stream };
}

export function closeStream(core: DialogueCore, stream: ActiveStream) {
  // A stream that was already replaced must not clear its successor.
  if (core.fields.activeStream !== stream) return;
  core.set({ activeStream: null, progressStage: null });
  core.tryRefresh();
}

/** Writes what arrives into the bubble of the stream's answer. */
export function createAnswerWriter(core: DialogueCore, stream: ActiveStream) {
  let waiting = '';

  const change = (answer: Partial<TransientMessage>) =>
    changeTransients(core, stream.sid, answer, 'assistant');

  function flush() {
    const text = waiting;
    waiting = '';
    // Text of a stream that is no longer active is thrown away, since the buffer is already empty.
    if (!text || core.fields.activeStream !== stream) return;
    core.grow(
      core.fields.transients.map((message) =>
        message.id === stream.messageId ? { ...message, content: message.content + text } : message,
      ),
    );
  }

  return {
    take(event: ChatDialogueSseEvent) {
      if (event.event === 'text') {
        if (core.fields.progressStage) core.set({ progressStage: null });
        // Only the first piece starts a timer. Pieces at 0, 20 and 40 ms are drawn together at 50
        // ms. After an early flush the old timer still fires and draws whatever has gathered
        // since, or nothing.
        if (!waiting) core.clock.wait(DRAW_INTERVAL).then(flush);
        waiting += event.data.content;
        return;
      }
      // Flushing comes before the event is handled. Otherwise a late timer would append waiting
      // text to the full text that a completion puts in place.
      flush();
      if (event.event === 'status') core.set({ progressStage: event.data.stage });
      if (event.event === 'sources') change({ sources: event.data.sources });
      if (event.event === 'completion') {
        const { status, fullText, finishReason, errorCode } = event.data;
        change({ status, content: fullText, finishReason, errorCode });
      }
    },
    flush,
  };
}
