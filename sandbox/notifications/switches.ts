import { randomUUID } from 'node:crypto';
import type { Sandbox } from '../domain';
import { message, notify } from './notifications';
import { asWritten } from './words';

export default function notificationSwitches({ store, clock }: Sandbox) {
  return {
    /** Puts an unread notification at the top of a person's list. */
    sendNotification(personId: string, title: string, body: string) {
      notify(store, personId, message(randomUUID(), clock.iso(), asWritten(title, body)));
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof notificationSwitches> {}
}
