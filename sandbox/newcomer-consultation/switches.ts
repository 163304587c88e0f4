import type { NewcomerConsultationBenefitSnapshot } from '@orlavo/shared-types/newcomer-consultation';
import type { Sandbox } from '../domain';
import { knownPerson, newId } from '../people/people';
import { startAttempt } from './attempts';
import { benefitOf, grant, TERMS, usableEntitlement } from './benefits';
import { nextContinuation } from './free-call';
import { reminderOf } from './reminders';

export default function newcomerSwitches({ store, clock }: Sandbox) {
  const who = (phoneNumber: string) => knownPerson(store, phoneNumber);

  return {
    /** Gives this person a fresh free call, on the usual terms or others: `{ freeDurationSeconds: 20 }`. */
    grantFreeCall(phoneNumber: string, terms: Partial<NewcomerConsultationBenefitSnapshot> = {}) {
      grant(store, who(phoneNumber), { ...TERMS, ...terms });
    },

    /** Their unused free call is gone: spent on another device, or out of time. */
    loseFreeCall(phoneNumber: string, as: 'used' | 'expired') {
      const entitlement = usableEntitlement(store, who(phoneNumber));
      if (as === 'used') entitlement.used = { at: clock.iso(), orderId: newId() };
      else entitlement.expiresAt = clock.iso();
      entitlement.revision += 1;
    },

    /** Their free call to that master, as if they had pressed the button. Gives the session's id. */
    placeFreeCall: (phoneNumber: string, masterId: string) =>
      startAttempt(store, who(phoneNumber), masterId).attempt.call.sessionId,

    freeCallOf: (phoneNumber: string) => benefitOf(store, who(phoneNumber)),

    reminderOf: (phoneNumber: string, masterId: string) => reminderOf(store, who(phoneNumber), masterId),

    /** The next "continue" is answered so. After "processing" the paid part begins three seconds later. */
    answerNextContinuation(status: 'processing' | 'window_closed') {
      store.get(nextContinuation).status = status;
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof newcomerSwitches> {}
}
