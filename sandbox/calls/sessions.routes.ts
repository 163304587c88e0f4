/*
 * Serves the HTTP side of a call once it has an invitation: joining, heartbeats, captions,
 * credentials, ending and settlement. Each route finds the call through the signed-in person, lets
 * the neighbouring modules act on it, and replies with a view checked against a shared schema.
 * Setting up the routes also subscribes the store to media room and caption events, on which
 * connecting and ending rely.
 */
import { consultationEndResponseSchema, consultationStateResponseSchema } from '@orlavo/shared-types/billing';
import {
  createRealtimeCallChatAuthResponseSchema,
  joinRealtimeCallSessionRequestSchema,
  listRealtimeCallSessionsResponseSchema,
  type RealtimeCallCaptionLanguage,
  realtimeCallSessionEnvelopeSchema,
  realtimeCallSessionSchema,
  refreshRealtimeCallRtcTokenResponseSchema,
  updateRealtimeCallSessionCaptionsRequestSchema,
} from '@orlavo/shared-types/realtime-call';
import type { Context } from 'hono';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { billingStateFor } from './billing';
import { type Call, callsOf, isInProgress, openCallOf, ownCall, sideOf } from './calls';
import { transcribeCalls } from './captions';
import { hangUp } from './ending';
import { followMediaRooms, noteHeartbeat } from './presence';
import { envelopeFor, sessionOf, signInFor } from './records';

const PATH = '/realtime-call/sessions';

/**
 * Takes undefined too, so that a person without an open call gets the same 409 as one whose call
 * is over.
 */
function inProgress(call: Call | undefined): Call {
  if (call && isInProgress(call)) return call;
  throw new Refusal(409, 'CALL_NOT_ACTIVE', 'This call is not in progress.');
}

export default function callSessionRoutes({ api, store, signedIn }: Sandbox) {
  followMediaRooms(store);
  transcribeCalls(store);

  const named = (c: Context) => ownCall(store, signedIn(c), c.req.param('id'));
  const withSession = (c: Context, call: Call) => reply(c, realtimeCallSessionSchema, sessionOf(store, call));

  // Without a language the side keeps its own, but the revision goes up all the same.
  function setLanguage(c: Context, call: Call, language: RealtimeCallCaptionLanguage | undefined) {
    const side = sideOf(call, signedIn(c));
    side.captionLanguage = language ?? side.captionLanguage;
    call.captions.revision += 1;
  }

  // Hands out what is needed to enter and doesn't itself put anybody in the media room; the call
  // starts when the relay reports both as joined.
  async function join(c: Context, call: Call) {
    setLanguage(c, call, (await read(c, joinRealtimeCallSessionRequestSchema)).captionLanguage);
    return reply(c, realtimeCallSessionEnvelopeSchema, envelopeFor(store, signedIn(c), call));
  }

  function settlement(c: Context, call: Call) {
    const person = signedIn(c);
    const state = billingStateFor(store, person, call);
    // Only the caller sees a wallet here; the master gets null.
    const walletSnapshot = sideOf(call, person) === call.caller ? state.walletSnapshot : null;
    return reply(c, consultationEndResponseSchema, {
      ...state,
      ended: call.endedAt !== null,
      walletSnapshot,
    });
  }

  // Every session here comes from an invitation: who asks for one gets that of their call.
  api.post(PATH, (c) => join(c, inProgress(openCallOf(store, signedIn(c)))));

  api.get(PATH, (c) =>
    reply(c, listRealtimeCallSessionsResponseSchema, {
      sessions: callsOf(store, signedIn(c)).map((call) => sessionOf(store, call)),
    }),
  );

  api.get(`${PATH}/:id`, (c) => withSession(c, named(c)));
  api.post(`${PATH}/:id/join`, (c) => join(c, inProgress(named(c))));

  // Both signs merely count as a heartbeat. roomEnteredAt isn't set by enter-room but by the
  // relay's news of a join.
  for (const sign of ['enter-room', 'heartbeat']) {
    api.post(`${PATH}/:id/${sign}`, (c) => {
      const call = named(c);
      noteHeartbeat(store, sideOf(call, signedIn(c)));
      return withSession(c, call);
    });
  }

  api.post(`${PATH}/:id/captions`, async (c) => {
    const call = named(c);
    const { enabled, captionLanguage } = await read(c, updateRealtimeCallSessionCaptionsRequestSchema);
    // Either person switches captions for the whole call, and doing so clears an earlier failure.
    // The language set next is that person's alone.
    Object.assign(call.captions, { enabled, hasFailed: false });
    setLanguage(c, call, captionLanguage);
    return withSession(c, call);
  });

  api.post(`${PATH}/:id/rtc-token`, (c) => {
    // Called for its refusal: once the call is over, no new signature is given.
    inProgress(named(c));
    return reply(c, refreshRealtimeCallRtcTokenResponseSchema, signInFor(store, signedIn(c)));
  });

  api.post(`${PATH}/:id/chat-auth`, (c) => {
    const person = signedIn(c);
    const call = named(c);
    // Asks for an accepted call rather than one in progress, so the chat can still be opened after
    // the end, with canSend false.
    if (call.status !== 'accepted') throw new Refusal(409, 'CALL_NOT_ACTIVE', 'This call was not answered.');
    return reply(c, createRealtimeCallChatAuthResponseSchema, {
      ...signInFor(store, person),
      canSend: isInProgress(call),
      conversationId: call.sessionId,
      conversationType: 'group',
      chatUserId: person.id,
    });
  });

  api.post(`${PATH}/:id/end`, (c) => {
    const call = named(c);
    // Comes before settlement, which reads the call as it then stands.
    hangUp(store, call, signedIn(c));
    return settlement(c, call);
  });

  // The same answer as for ending, but it leaves the call as it is: during a call, ended is false.
  api.post(`${PATH}/:id/summary`, (c) => settlement(c, named(c)));

  api.post('/billing/voice/sessions/:id/sync', (c) =>
    reply(c, consultationStateResponseSchema, billingStateFor(store, signedIn(c), named(c))),
  );
}
