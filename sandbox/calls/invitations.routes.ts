/*
 * Lets people ring a master, answer, turn down or withdraw a call, and look up the one they have
 * open; it also starts the signaling. Each request on an existing call first passes
 * `takingPartAs`, which finds the call and checks the role. The change itself is left to `ring`,
 * `answer` or `hangUp`, and the reply is built from the call afterwards.
 */
import {
  acceptRealtimeCallInvitationRequestSchema,
  createRealtimeCallInvitationRequestSchema,
  createRealtimeCallInvitationResponseSchema,
  getCurrentRealtimeCallInvitationResponseSchema,
  rejectRealtimeCallInvitationResponseSchema,
} from '@orlavo/shared-types/realtime-call';
import type { Context } from 'hono';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { knownMaster, masterOfPerson } from '../masters/masters';
import { Refusal } from '../refusal';
import { type Call, isInProgress, openCallOf, ownCall } from './calls';
import { hangUp } from './ending';
import { answer, checkIsRinging, ring } from './invitations';
import { invitationOf, invitationWithSessionFor } from './records';
import { serveSignaling } from './signaling';

const PATH = '/realtime-call/invitations';

export default function callInvitationRoutes(sandbox: Sandbox) {
  const { api, store, signedIn } = sandbox;
  serveSignaling(sandbox);

  // Strangers get the 404 of `ownCall`, which hides that the call exists; the other participant
  // gets a 403.
  function takingPartAs(c: Context, role: 'caller' | 'callee') {
    const person = signedIn(c);
    const call = ownCall(store, person, c.req.param('id'));
    if (call[role].person.id !== person.id)
      throw new Refusal(403, 'FORBIDDEN', `Only the ${role} may do this.`);
    return call;
  }

  const withSession = (c: Context, call: Call) =>
    reply(c, createRealtimeCallInvitationResponseSchema, invitationWithSessionFor(store, signedIn(c), call));

  function withdraw(c: Context, call: Call, outcome: 'rejected' | 'cancelled') {
    // Repeating a withdrawal succeeds: the check is skipped and `endCall` ignores a call that has
    // ended. Rejecting what the caller has already cancelled does go through the check.
    if (call.status !== outcome) checkIsRinging(call);
    // For a ringing call the side decides the status, so the callee's request gives 'rejected' and
    // the caller's 'cancelled', matching `outcome`.
    hangUp(store, call, signedIn(c));
    return reply(c, rejectRealtimeCallInvitationResponseSchema, { invitation: invitationOf(call) });
  }

  api.get(`${PATH}/current`, (c) => {
    const person = signedIn(c);
    // An answered call still counts as current until it ends.
    const call = openCallOf(store, person);
    // Without a call this comes out as 'incoming', which is why the reply sets null itself.
    const direction = call?.caller.person.id === person.id ? 'outgoing' : 'incoming';
    return reply(
      c,
      getCurrentRealtimeCallInvitationResponseSchema,
      call ? { invitation: invitationOf(call), direction } : { invitation: null, direction: null },
    );
  });

  api.post(PATH, async (c) => {
    const caller = signedIn(c);
    const { calleeUserId, captionLanguage } = await read(c, createRealtimeCallInvitationRequestSchema);
    const master = knownMaster(store, masterOfPerson(store, calleeUserId)?.id ?? '');
    return withSession(c, ring(store, caller, master, { captionLanguage }));
  });

  api.post(`${PATH}/:id/accept`, async (c) => {
    const call = takingPartAs(c, 'callee');
    const { captionLanguage } = await read(c, acceptRealtimeCallInvitationRequestSchema);
    answer(store, call, captionLanguage);
    return withSession(c, call);
  });

  api.post(`${PATH}/:id/claim-caller-join`, (c) => {
    const call = takingPartAs(c, 'caller');
    // Passes once the callee has accepted and until the call ends. The route itself changes
    // nothing on the call.
    if (!isInProgress(call)) throw new Refusal(409, 'CALL_NOT_ACTIVE', 'This call is not in progress.');
    return withSession(c, call);
  });

  api.post(`${PATH}/:id/reject`, (c) => withdraw(c, takingPartAs(c, 'callee'), 'rejected'));
  api.post(`${PATH}/:id/cancel`, (c) => withdraw(c, takingPartAs(c, 'caller'), 'cancelled'));
}
