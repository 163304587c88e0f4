/*
 * Lets the signed-in person set or cancel a reminder about a master, and answers both with the
 * reminder and the server's time.
 */
import { newcomerConsultationReminderResponseSchema } from '@orlavo/shared-types/newcomer-consultation';
import { reply } from '../contract';
import type { Sandbox } from '../domain';
import { knownMaster } from '../masters/masters';
import { cancelReminder, setReminder } from './reminders';

const PATH = '/newcomer-consultation/reminders/:masterId';

export default function reminderRoutes({ api, store, clock, signedIn }: Sandbox) {
  api.put(PATH, (c) => {
    // Setting needs the whole master, for the looks and the name in the notification; cancelling
    // gets by with the id.
    const reminder = setReminder(store, signedIn(c), knownMaster(store, c.req.param('masterId')));
    return reply(c, newcomerConsultationReminderResponseSchema, { reminder, serverNow: clock.iso() });
  });

  api.delete(PATH, (c) => {
    const reminder = cancelReminder(store, signedIn(c), c.req.param('masterId'));
    return reply(c, newcomerConsultationReminderResponseSchema, { reminder, serverNow: clock.iso() });
  });
}
