import { chatDialogueSseEventSchema } from '@orlavo/shared-types/chat';
import type { Context } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { Talk, Turn, TurnEvent } from './talk';

/** Sends a turn from its first event on, also to whoever asks for it again. */
export const streamTurn = (c: Context, talk: Talk, turn: Turn) =>
  streamSSE(c, async (stream) => {
    for await (const happened of turn.log) {
      if (stream.aborted) return;
      const { event, data } = chatDialogueSseEventSchema.parse(describe(talk, turn, happened));
      await stream.writeSSE({ event, data: JSON.stringify(data) });
    }
  });

function describe({ conversation }: Talk, { execution }: Turn, { event, data }: TurnEvent) {
  const { sid, messageId, analysisId, authorRoleId, turnSequence } = execution;
  const ids = { conversationId: conversation.id, sid };
  // Always the newest record: the client takes it over as it comes.
  if (event === 'conversation') {
    return { event, data: { ...ids, conversation, messageId, analysisId, authorRoleId, turnSequence } };
  }
  return { event, data: { ...ids, ...data } };
}
