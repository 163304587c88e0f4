/*
 * Serves the free newcomer consultation over HTTP: the benefit, the attempt from its start to a
 * cancel or a replacement, and the step into the paid part. The handlers find the person and read
 * the body, then leave the change to the attempt and free-call functions and build the answer from
 * the state that results. Commands that carry an id run through onceFor, so that sending one again
 * does not carry it out twice.
 */
import {
  cancelNewcomerConsultationAttemptRequestSchema,
  cancelNewcomerConsultationAttemptResponseSchema,
  continueNewcomerConsultationRequestSchema,
  continueNewcomerConsultationResponseSchema,
  getCurrentNewcomerConsultationAttemptResponseSchema,
  getNewcomerConsultationMeResponseSchema,
  refreshNewcomerConsultationReplacementRequestSchema,
  replaceNewcomerConsultationAttemptRequestSchema,
  startNewcomerConsultationAttemptRequestSchema,
  startNewcomerConsultationAttemptResponseSchema,
} from '@orlavo/shared-types/newcomer-consultation';
import type { Context } from 'hono';
import { ownCall } from '../calls/calls';
import { invitationWithSessionFor } from '../calls/records';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { once } from '../store';
import {
  cancelAttempt,
  followCalls,
  type Held,
  ownAttempt,
  recordOf,
  refreshOffer,
  replaceMaster,
  startAttempt,
} from './attempts';
import { benefitOf, entitlementOf, refuse } from './benefits';
import { continueAsPaid, nextContinuation } from './free-call';

const ATTEMPTS = '/newcomer-consultation/attempts';
const ACTIVATION_MS = 3000;

export default function newcomerConsultation({ api, store, clock, signedIn }: Sandbox) {
  followCalls(store);

  // A plain Context does not know the route, so Hono types the parameter as possibly undefined;
  // hence the fallback, though the routes that use this all have an id.
  const heldBy = (c: Context) => ownAttempt(store, signedIn(c), c.req.param('id') ?? '');
  const withAttempt = (held: Held) => ({ attempt: recordOf(store, held), serverNow: clock.iso() });
  const withInvitation = (held: Held) => ({
    ...invitationWithSessionFor(store, held.person, held.attempt.call),
    ...withAttempt(held),
  });
  // The key joins path, person and command id, so the same id from another person, or for another
  // attempt, counts as a different command.
  const onceFor = <Answer>(c: Context, commandId: string, work: () => Answer) =>
    once(store, `${c.req.path}:${signedIn(c).id}:${commandId}`, work);

  api.get('/newcomer-consultation/me', (c) =>
    reply(c, getNewcomerConsultationMeResponseSchema, {
      benefit: benefitOf(store, signedIn(c)),
      serverNow: clock.iso(),
    }),
  );

  api.get(`${ATTEMPTS}/current`, (c) => {
    const entitlement = entitlementOf(store, signedIn(c));
    // Somebody without an attempt gets null, not a refusal. The cast is needed because checking
    // the property does not narrow the entitlement itself.
    const attempt = entitlement?.attempt ? recordOf(store, entitlement as Held) : null;
    return reply(c, getCurrentNewcomerConsultationAttemptResponseSchema, { attempt, serverNow: clock.iso() });
  });

  api.post(ATTEMPTS, async (c) => {
    const person = signedIn(c);
    const { masterId, commandId } = await read(c, startNewcomerConsultationAttemptRequestSchema);
    // The answer is built inside the work, so its serverNow belongs to that run as well.
    const answer = await onceFor(c, commandId, () => withInvitation(startAttempt(store, person, masterId)));
    return reply(c, startNewcomerConsultationAttemptResponseSchema, answer);
  });

  api.post(`${ATTEMPTS}/:id/cancel`, async (c) => {
    const held = heldBy(c);
    const { recommendReplacement } = await read(c, cancelNewcomerConsultationAttemptRequestSchema);
    cancelAttempt(store, held, recommendReplacement);
    // The benefit is read after the cancel, so the answer shows it given back.
    return reply(c, cancelNewcomerConsultationAttemptResponseSchema, {
      benefit: benefitOf(store, held.person),
      ...withAttempt(held),
    });
  });

  api.post(`${ATTEMPTS}/:id/replace`, async (c) => {
    const held = heldBy(c);
    const command = await read(c, replaceNewcomerConsultationAttemptRequestSchema);
    const answer = await onceFor(c, command.commandId, () => {
      replaceMaster(store, held, command.candidateMasterId, command.expectedRevision);
      // Comes after the replacement, so that the invitation is that of the attempt's present call.
      return withInvitation(held);
    });
    return reply(c, startNewcomerConsultationAttemptResponseSchema, answer);
  });

  api.post(`${ATTEMPTS}/:id/replacement/refresh`, async (c) => {
    const held = heldBy(c);
    const command = await read(c, refreshNewcomerConsultationReplacementRequestSchema);
    const answer = await onceFor(c, command.commandId, () => {
      refreshOffer(store, held, command.currentCandidateMasterId, command.expectedRevision);
      return withAttempt(held);
    });
    return reply(c, getCurrentNewcomerConsultationAttemptResponseSchema, answer);
  });

  api.post('/billing/voice/sessions/:id/continue', async (c) => {
    const person = signedIn(c);
    const call = ownCall(store, person, c.req.param('id'));
    if (call.caller.person.id !== person.id)
      throw new Refusal(403, 'FORBIDDEN', 'Only the caller may do this.');
    // Read only to have the body checked; nothing in it is used.
    await read(c, continueNewcomerConsultationRequestSchema);
    const { free, sessionId, orderId } = call;
    const decisionEndsAt = free?.describe(call).decisionEndsAt;
    // Refuses an ordinary call as well as a free one that has no decision pending.
    if (!free || !decisionEndsAt) throw refuse('CONSULTATION_STATE_CONFLICT');

    const { status: continuation } = store.get(nextContinuation);
    // A prepared answer counts for one request only, so it is cleared as soon as it is read.
    store.get(nextContinuation).status = undefined;
    // The paid part begins 3000 ms later, unless the call has ended by then.
    if (continuation === 'processing')
      clock.after(ACTIVATION_MS, () => call.endedAt || continueAsPaid(store, call));
    // With a prepared answer nothing is continued here: "window_closed" leaves the call as it is,
    // and "processing" leaves it to the timer above.
    const status = continuation ?? continueAsPaid(store, call);
    // Described a second time, because continuing may have changed the phase and the paid start.
    const { phase, paidStartedAt } = free.describe(call);
    return reply(c, continueNewcomerConsultationResponseSchema, {
      status,
      sessionId,
      orderId,
      phase,
      decisionEndsAt,
      paidStartedAt,
      serverNow: clock.iso(),
    });
  });
}
