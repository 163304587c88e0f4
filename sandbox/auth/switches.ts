import type { Sandbox } from '../domain';
import { join, knownPerson, newcomerByPhone, newId, personByPhone } from '../people/people';
import { acceptTerms, disableAccount, markSessions, openSession } from './sessions';

export default function authSwitches({ store }: Sandbox) {
  const person = (phoneNumber: string) => knownPerson(store, phoneNumber);
  const newcomer = (phoneNumber: string) => {
    const joined = join(store, newcomerByPhone(phoneNumber));
    acceptTerms(store, joined);
    return joined;
  };
  return {
    /** Opens a session, as if this person had signed in. A number that nobody has brings somebody new. */
    signIn: (phoneNumber: string) =>
      openSession(store, personByPhone(store, phoneNumber) ?? newcomer(phoneNumber), newId()),
    /** The next call with this person's access token is refused, and leads to a refresh. */
    expireToken: (phoneNumber: string) => markSessions(store, person(phoneNumber), 'expired'),
    /** As if this person had signed in on another device. */
    replaceDevice: (phoneNumber: string) => markSessions(store, person(phoneNumber), 'replaced'),
    disable(phoneNumber: string) {
      disableAccount(store, person(phoneNumber));
    },
    enable(phoneNumber: string) {
      person(phoneNumber).disabledAt = null;
    },
    /** As if this person had signed in before the terms changed. */
    forgetTerms(phoneNumber: string) {
      Object.assign(person(phoneNumber), { termSignedVer: null, termSignedAt: null });
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof authSwitches> {}
}
