import type { Sandbox } from '../domain';
import { knownPerson } from './people';
import type { Person } from './person';

export default function peopleSwitches({ store }: Sandbox) {
  return {
    /** Changes an account behind the app's back: `changePerson(phone, { masterStatus: 'pending' })`. */
    changePerson: (phoneNumber: string, changes: Partial<Omit<Person, 'id'>>) =>
      Object.assign(knownPerson(store, phoneNumber), changes),
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof peopleSwitches> {}
}
