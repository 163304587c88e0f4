import type { Sandbox } from '../domain';
import { knownPerson, newId } from '../people/people';
import { publish } from '../remote-config/remote-config';
import { SPECIALTIES } from '../remote-config/specialties';
import type { Master } from './master';
import { knownMaster, masterOfPerson } from './masters';
import { recordServed } from './served';

export default function masterSwitches({ store }: Sandbox) {
  return {
    /** Tells of a master, after any changes: `master('mali', { isBusy: false })`. */
    master: (id: string, changes: Partial<Master> = {}) => Object.assign(knownMaster(store, id), changes),

    /** What became of this person's application. */
    masterOf: (phoneNumber: string) => masterOfPerson(store, knownPerson(store, phoneNumber).id),

    /** This person has had a call with that master, and may review it. */
    completeConsultation(phoneNumber: string, masterId: string) {
      const customerId = knownPerson(store, phoneNumber).id;
      recordServed(store, {
        orderId: newId(),
        masterId,
        customerId,
        kind: 'voice',
        sessionId: null,
        income: 10,
      });
    },

    /** Publishes a new revision of the specialties, in which this one can't be chosen. */
    retireSpecialty(id: string) {
      const items = SPECIALTIES.items.map((item) => ({ ...item, enabled: item.id !== id }));
      publish(store, 'master.specialties', { items });
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof masterSwitches> {}
}
