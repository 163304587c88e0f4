/*
 * Hands a conversation over to another role and streams that role's reply, or tells how a given
 * handoff stands. The stream route opens the reply as an ordinary turn of the talk through
 * handOver, has it answered and streams it, so later requests can find it by its replySid.
 */
import { chatDialogueHandoffResponseSchema, chatTalkHandoffRequestSchema } from '@orlavo/shared-types/chat';
import { translationLanguageSchema } from '@orlavo/shared-types/translation';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { streamTurn } from './answer-stream';
import { answer } from './answers';
import { handOver } from './handoffs';
import { findTalk } from './talk';

export default function chatHandoffs({ api, store, signedIn }: Sandbox) {
  api.post('/chat/talk/conversations/:id/handoffs/stream', async (c) => {
    const talk = findTalk(store, signedIn(c), c.req.param('id'));
    const request = await read(c, chatTalkHandoffRequestSchema);
    const { handoff } = talk.conversation;
    // Must come before handOver, which refuses any second handoff: a request repeated with the
    // same operationId gets the reply that already exists.
    const known = handoff?.operationId === request.operationId && talk.turns.get(handoff.replySid);
    if (known) return streamTurn(c, talk, known);
    const turn = handOver(store, talk, request);
    const locale = translationLanguageSchema.catch('en').parse(request.locale);
    answer(store, talk, turn, { ...turn.execution, locale });
    return streamTurn(c, talk, turn);
  });

  api.get('/chat/talk/conversations/:id/handoffs/:operationId', (c) => {
    const { conversation } = findTalk(store, signedIn(c), c.req.param('id'));
    const { handoff } = conversation;
    // Another operationId gives a null handoff, not an error.
    const isThis = handoff?.operationId === c.req.param('operationId');
    return reply(c, chatDialogueHandoffResponseSchema, { conversation, handoff: isThis ? handoff : null });
  });
}
