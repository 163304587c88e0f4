/*
 * Serves direct messages over HTTP: opening, listing, writing, reading, hiding and blocking. A
 * handler finds out who is signed in, looks for the named conversation among their own, checks the
 * body by its contract, changes the store and answers by a contract. Two kinds of conversation
 * share the addresses. Between two users the server only grants a text, which then goes through
 * the messaging service and is confirmed by its reader; with a master the server writes and keeps
 * the messages itself.
 */
import {
  acknowledgeDirectMessageReceiptRequestSchema,
  acknowledgeDirectMessageReceiptResponseSchema,
  clearDirectConversationsRequestSchema,
  clearDirectConversationsResponseSchema,
  createDirectConversationRequestSchema,
  createDirectMessageSendIntentRequestSchema,
  createDirectMessageSendIntentResponseSchema,
  directConversationAuthResponseSchema,
  directConversationPageQuerySchema,
  directConversationPageResponseSchema,
  directMessagePageQuerySchema,
  directMessagePageResponseSchema,
  getDirectConversationResponseSchema,
  hideDirectConversationResponseSchema,
  markDirectConversationReadRequestSchema,
  markDirectConversationReadResponseSchema,
  reportAndBlockDirectConversationRequestSchema,
  reportAndBlockDirectConversationResponseSchema,
} from '@orlavo/shared-types/direct-message';
import type { Context } from 'hono';
import { read, readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { newId } from '../people/people';
import { issueUserSig, SDK_APP_ID } from '../relay/signatures';
import { block } from '../safety/blocks';
import { once } from '../store';
import { answerForMaster, greet } from './auto-replies';
import {
  type Conversation,
  conversationWith,
  GENERATION,
  hide,
  hideAll,
  otherIn,
  ownConversation,
  sideOf,
} from './conversations';
import { attributesOf, grant, PERMIT_MS, superviseLetters, takeReceipt } from './letters';
import { listOf, pageOf, recordOf } from './records';

const ALL = '/direct-messages/conversations';

export default function directMessageRoutes({ api, store, clock, signedIn }: Sandbox) {
  // Puts the checks on sending and the marking of sent letters in place before a route can grant
  // one.
  superviseLetters(store);

  // A conversation of other people gives the same 404 as one that doesn't exist, so the answer
  // doesn't tell them apart.
  function named(c: Context) {
    const personId = signedIn(c).id;
    return { personId, conversation: ownConversation(store, personId, c.req.param('id')) };
  }
  const describe = (c: Context, conversation: Conversation) =>
    reply(c, getDirectConversationResponseSchema, {
      conversation: recordOf(store, conversation, signedIn(c).id),
    });

  api.post(ALL, async (c) => {
    const { id } = signedIn(c);
    const { targetUserId } = await read(c, createDirectConversationRequestSchema);
    const conversation = conversationWith(store, id, targetUserId);
    // The opening time puts a still empty conversation in the caller's list, and clearing hiddenAt
    // brings back a hidden one. The other person's side stays as it was, so nothing shows up for
    // them yet.
    Object.assign(sideOf(conversation, id), { openedAt: clock.now(), hiddenAt: null });
    return describe(c, conversation);
  });

  api.get(ALL, (c) =>
    reply(
      c,
      directConversationPageResponseSchema,
      pageOf(listOf(store, signedIn(c).id), readQuery(c, directConversationPageQuerySchema)),
    ),
  );

  api.get(`${ALL}/:id`, (c) => describe(c, named(c).conversation));

  api.post(`${ALL}/:id/enter`, (c) => {
    const { conversation } = named(c);
    // Does nothing between two users, or when the card is already there, so entering again is
    // harmless.
    greet(store, conversation);
    return describe(c, conversation);
  });

  api.post(`${ALL}/:id/auth`, (c) => {
    // With a master nothing goes through the messaging service, so there is nothing to sign in to
    // and the list is empty.
    const isDirect = named(c).conversation.kind === 'direct_user';
    const credentials = isDirect
      ? [{ provider: 'tencent' as const, ...issueUserSig(store, signedIn(c)) }]
      : [];
    return reply(c, directConversationAuthResponseSchema, { credentials });
  });

  // Only conversations with a master store messages on the server, so between two users this page
  // is empty. The order is that of writing, the oldest first.
  api.get(`${ALL}/:id/messages`, (c) =>
    reply(
      c,
      directMessagePageResponseSchema,
      pageOf(named(c).conversation.stored, readQuery(c, directMessagePageQuerySchema)),
    ),
  );

  api.post(`${ALL}/:id/send-intents`, async (c) => {
    const { personId, conversation } = named(c);
    const request = await read(c, createDirectMessageSendIntentRequestSchema);
    const conversationId = conversation.id;
    if (conversation.kind === 'master_auto_reply') {
      const operationId = request.clientMessageId;
      // The key joins the conversation with the client's id, so it stands for one request. Running
      // the answer afresh for a repeat would end in a 409, because the guidance is already stored
      // by then.
      const messages = await once(store, `${conversationId} ${operationId}`, () =>
        answerForMaster(store, conversation, request),
      );
      return reply(c, createDirectMessageSendIntentResponseSchema, {
        intent: {
          mode: 'server_batch',
          operationId,
          conversationId,
          messages,
          conversation: recordOf(store, conversation, personId),
        },
      });
    }
    // Nothing is sent yet. The app has to send the text with exactly these attributes before the
    // permit expires, and a repeated request gets the same letter and operation id.
    const letter = grant(store, conversation, personId, request);
    return reply(c, createDirectMessageSendIntentResponseSchema, {
      intent: {
        mode: 'tencent',
        operationId: letter.operationId,
        conversationId,
        peerUserId: otherIn(conversation, personId),
        permitExpiresAt: new Date(letter.at + PERMIT_MS).toISOString(),
        sdkAppId: SDK_APP_ID,
        generation: GENERATION,
        attributes: attributesOf(conversation, letter),
      },
    });
  });

  api.post('/direct-messages/send-operations/:id/received', async (c) => {
    // The letter is found through the attributes in the body, and only among the conversations of
    // whoever is signed in.
    takeReceipt(store, signedIn(c).id, await read(c, acknowledgeDirectMessageReceiptRequestSchema));
    return reply(c, acknowledgeDirectMessageReceiptResponseSchema, { ok: true });
  });

  api.post(`${ALL}/:id/read`, async (c) => {
    const { personId, conversation } = named(c);
    const { lastReadSequence } = await read(c, markDirectConversationReadRequestSchema);
    const side = sideOf(conversation, personId);
    // The mark never goes back and never passes the last letter: with 7 letters and 4 read, a
    // request for 99 gives 7 and one for 2 stays at 4. Without the upper bound, letters still to
    // come would count as read.
    side.lastReadSequence = Math.max(
      side.lastReadSequence,
      Math.min(lastReadSequence, conversation.letters.length),
    );
    return reply(c, markDirectConversationReadResponseSchema, {
      lastReadSequence: side.lastReadSequence,
      unreadCount: 0,
    });
  });

  api.delete(`${ALL}/:id`, (c) => {
    const { personId, conversation } = named(c);
    // Only the caller's side changes; the letters stay, and so does the other person's list.
    hide(store, conversation, personId);
    return reply(c, hideDirectConversationResponseSchema, { hidden: true, hiddenAt: clock.iso() });
  });

  api.post('/direct-messages/clear', async (c) => {
    const { id } = signedIn(c);
    // The content isn't used, but a body that breaks the contract is refused before anything is
    // hidden.
    await read(c, clearDirectConversationsRequestSchema);
    hideAll(store, id);
    return reply(c, clearDirectConversationsResponseSchema, { cleared: true, clearCursorAt: clock.iso() });
  });

  api.post(`${ALL}/:id/report-and-block`, async (c) => {
    const { personId, conversation } = named(c);
    const { operationId } = await read(c, reportAndBlockDirectConversationRequestSchema);
    // The conversation and its letters stay. What changes is the state between the two, which
    // whyNotWrite and the record ask for each time, so the blocked person's next letter is
    // refused.
    block(store, personId, otherIn(conversation, personId));
    return reply(c, reportAndBlockDirectConversationResponseSchema, {
      operationId,
      reportId: newId(),
      blocked: true,
      completed: true,
    });
  });
}
