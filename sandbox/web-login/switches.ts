import type { Sandbox } from '../domain';
import { codeOf, openWebLogin, statusOf, type Ticket, tickets } from './tickets';

interface Terms extends Partial<Ticket['client']> {
  lifeMs?: number;
}

export default function webLoginSwitches({ store }: Sandbox) {
  return {
    /** A browser that waits to be signed in. Gives what its code says. */
    offerWebLogin: ({ lifeMs, browser = 'Chrome', os = 'Windows' }: Terms = {}) =>
      codeOf(openWebLogin(store, { browser, os }, lifeMs)),
    /** How far the sign-in of such a code has come. */
    webLoginStatus(code: string) {
      const ticket = store.get(tickets).get(new URL(code).searchParams.get('t') ?? '');
      return ticket && statusOf(store, ticket);
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof webLoginSwitches> {}
}
