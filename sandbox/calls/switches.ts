import type { ConsultationOrderEndReason } from '@orlavo/shared-types/billing';
import type { Sandbox } from '../domain';
import { knownMaster } from '../masters/masters';
import { MEI } from '../people/friends';
import { knownPerson } from '../people/people';
import { Refusal } from '../refusal';
import { connectedSeconds } from './billing';
import { type Call, callsOf, openCallOf, voiceOrderOf } from './calls';
import { endCall, hangUp, incomeFrom } from './ending';
import { ring } from './invitations';
import { pickUp, ringAsCast } from './playing';
import { GRACE_MS } from './presence';
import { closeSignaling, cutOff, signalingSocketsOf } from './signaling';

export default function callSwitches({ store }: Sandbox) {
  const who = (phoneNumber: string) => knownPerson(store, phoneNumber);

  function openCall(phoneNumber: string) {
    const call = openCallOf(store, who(phoneNumber));
    if (!call) throw new Refusal(404, 'NOT_FOUND', `${phoneNumber} is in no call`);
    return call;
  }

  const summaryOf = (call: Call) => ({
    sessionId: call.sessionId,
    invitationId: call.invitationId,
    invitation: call.status,
    ...voiceOrderOf(call),
    seconds: connectedSeconds(store, call),
    paidCoins: call.paidCoins,
    income: incomeFrom(call),
  });

  return {
    /** A seeded customer rings a master, and talks once they answer. Gives the session's id. */
    ringMaster: (masterId = 'chen', customerPhone = MEI.phoneNumber ?? '') =>
      ringAsCast(store, who(customerPhone), knownMaster(store, masterId)).sessionId,

    /** This person's call to that master, as if they had pressed the button. Gives the session's id. */
    placeCall: (phoneNumber: string, masterId: string) =>
      ring(store, who(phoneNumber), knownMaster(store, masterId)).sessionId,

    /** The master answers this person's call at once, played by the sandbox. */
    pickUpCall: (phoneNumber: string) => pickUp(store, openCall(phoneNumber)),

    /** This person cancels, rejects or ends their call. */
    hangUp: (phoneNumber: string) => hangUp(store, openCall(phoneNumber), who(phoneNumber)),

    /** The server ends this person's call on its own. */
    closeCall: (phoneNumber: string, reason: ConsultationOrderEndReason = 'SYSTEM_FORCE_CLOSE') =>
      endCall(store, openCall(phoneNumber), reason),

    /** As if the last heartbeats were long ago: the call ends at the next look, unless new ones have come. */
    ageHeartbeats(phoneNumber: string) {
      const { caller, callee } = openCall(phoneNumber);
      for (const side of [caller, callee]) side.heardAtMs -= GRACE_MS;
    },

    /** Until they are switched on again. */
    failCaptions(phoneNumber: string) {
      const { captions } = openCall(phoneNumber);
      Object.assign(captions, { hasFailed: true, revision: captions.revision + 1 });
    },

    /** As caller and as master, the newest first. */
    callsOf: (phoneNumber: string) => callsOf(store, who(phoneNumber)).map(summaryOf),

    /** Whether a window of this person would ring. */
    isReachable: (phoneNumber: string) => signalingSocketsOf(store, who(phoneNumber)).length > 0,

    /** No news of invitations reach this person while it is cut. */
    cutSignaling(phoneNumber: string, isCut = true) {
      const person = who(phoneNumber);
      store.get(cutOff)[isCut ? 'add' : 'delete'](person.id);
      closeSignaling(store, person);
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof callSwitches> {}
}
