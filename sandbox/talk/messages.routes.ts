/*
 * Takes questions over HTTP and lets a client follow, look up, recover or cancel their answers. A
 * question becomes a turn under the sid that the client chose, and the other routes find the turn
 * by that sid within the signed-in person's own talk.
 */
import {
  chatDialogueExecutionResponseSchema,
  chatDialogueRecoverRequestSchema,
  chatDialogueSendRequestSchema,
  chatTalkCancelRequestSchema,
  chatTalkCancelResponseSchema,
} from '@orlavo/shared-types/chat';
import type { Context } from 'hono';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { streamTurn } from './answer-stream';
import { answer, cancelTurn, recoverTurn } from './answers';
import { takeQuestion } from './questions';
import { TalkRefusal } from './refusal';
import { findTalk, isBusy } from './talk';

export default function chatMessages({ api, store, signedIn }: Sandbox) {
  const talkOf = (c: Context) => findTalk(store, signedIn(c), c.req.param('id') ?? '');

  function turnOf(c: Context) {
    const talk = talkOf(c);
    const turn = talk.turns.get(c.req.param('sid') ?? '');
    if (!turn) throw new TalkRefusal('EXECUTION_NOT_FOUND');
    return { talk, turn };
  }

  api.post('/chat/talk/conversations/:id/messages/stream', async (c) => {
    const talk = talkOf(c);
    const request = await read(c, chatDialogueSendRequestSchema);
    // The sid makes sending repeatable: a known one leads back to its turn, and no second question
    // enters the timeline.
    const known = talk.turns.get(request.sid);
    if (known) {
      // While a payment is due, sending the question again only streams the turn; the recover
      // route calls recoverTurn either way.
      if (!known.execution.paymentRequired) recoverTurn(talk, known);
      return streamTurn(c, talk, known);
    }
    // Throws before it changes the talk, so a refused question leaves no turn behind and its sid
    // stays free.
    const turn = takeQuestion(talk, request);
    answer(store, talk, turn, request);
    return streamTurn(c, talk, turn);
  });

  api.get('/chat/talk/conversations/:id/executions/:sid', (c) =>
    reply(c, chatDialogueExecutionResponseSchema, { execution: turnOf(c).turn.execution }),
  );

  api.post('/chat/talk/conversations/:id/executions/:sid/recover', async (c) => {
    const { talk, turn } = turnOf(c);
    await read(c, chatDialogueRecoverRequestSchema);
    recoverTurn(talk, turn);
    return reply(c, chatDialogueExecutionResponseSchema, { execution: turn.execution });
  });

  api.post('/chat/talk/conversations/:id/cancel', async (c) => {
    const talk = talkOf(c);
    const turn = talk.turns.get((await read(c, chatTalkCancelRequestSchema)).sid);
    // An answer with the status 'unknown' counts as busy too, so it can still be cancelled.
    const status = !turn ? 'not_found' : isBusy(turn.execution) ? 'cancelled' : 'already_terminal';
    if (turn && status === 'cancelled') cancelTurn(talk, turn);
    return reply(c, chatTalkCancelResponseSchema, { ok: true, status });
  });
}
