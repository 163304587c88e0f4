import type { ConsultationOrderEndReason } from '@orlavo/shared-types/billing';
import type { Sandbox } from '../domain';
import { knownMaster } from '../masters/masters';
import { incomeOf, servedBy } from '../masters/served';
import { knownPerson } from '../people/people';
import { Refusal } from '../refusal';
import { ask } from './ask';
import {
  type Consultation,
  consultations,
  consultationsOf,
  hasOrder,
  ownConsultation,
  repliesIn,
} from './consultations';
import { typeIn, writeIn } from './messages';
import { mishaps, type Reason, type Step } from './mishaps';
import { closeOrder } from './orders';
import { visitChen } from './playing';

const summaryOf = (consultation: Consultation) => ({
  sessionId: consultation.sessionId,
  masterId: consultation.master.id,
  status: consultation.order?.status ?? null,
  endReason: consultation.order?.endReason ?? null,
  paidCoins: consultation.order?.paidCoins ?? 0,
  replies: repliesIn(consultation).length,
  texts: consultation.messages.map(({ text }) => text),
});

export default function consultationSwitches({ store }: Sandbox) {
  function takingPart(phoneNumber: string, sessionId: string) {
    const person = knownPerson(store, phoneNumber);
    return [store, ownConsultation(store, person, sessionId), person.id] as const;
  }

  return {
    /** This person asks that master and pays, without a window. Gives the session's id. */
    consult: (phoneNumber: string, masterId: string, question = 'What does this year hold for my work?') =>
      ask(store, knownPerson(store, phoneNumber), knownMaster(store, masterId), question).sessionId,

    /** A seeded customer asks Master Chen now, answers his replies and ends after the second. Gives the session's id. */
    visitChen: () => visitChen(store),

    /** Gives the message's id. */
    writeInConsultation: (phoneNumber: string, sessionId: string, text: string, attributes?: object) =>
      writeIn(...takingPart(phoneNumber, sessionId), text, attributes).id,

    typeInConsultation: (phoneNumber: string, sessionId: string) =>
      typeIn(...takingPart(phoneNumber, sessionId)),

    /** The server closes an order on its own. */
    closeConsultation(sessionId: string, reason: ConsultationOrderEndReason = 'SYSTEM_FORCE_CLOSE') {
      const consultation = store.get(consultations).find((one) => one.sessionId === sessionId);
      if (!consultation || !hasOrder(consultation))
        throw new Refusal(404, 'NOT_FOUND', 'There is no such order.');
      closeOrder(store, consultation, reason);
    },

    /** As customer and as master, the newest first. Without an order, the status is null. */
    consultationsOf: (phoneNumber: string) =>
      consultationsOf(store, knownPerson(store, phoneNumber)).map(summaryOf),

    /** What the master has been credited for this consultation. */
    incomeFromConsultation: (masterId: string, sessionId: string) =>
      incomeOf(servedBy(store, knownMaster(store, masterId)).filter((one) => one.sessionId === sessionId)),

    refuseNextConsultation: (step: Step, reason: Reason) =>
      void store.get(mishaps).refusals.set(step, reason),

    /** The next messaging credential is another app's, or is missing from its answer. */
    spoilNextCredential(how: 'other-app' | 'none') {
      store.get(mishaps).credential = how;
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof consultationSwitches> {}
}
