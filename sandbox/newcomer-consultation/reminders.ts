/*
 * Keeps one reminder per person and master, and turns it into a notification once that master can
 * be reached. Setting one starts a chain of looks on the store's clock, each arranging the next
 * while the master is unreachable. Cancelling changes the same stored object, which is how a
 * waiting look learns that it should stop.
 */
import type { NewcomerConsultationReminder } from '@orlavo/shared-types/newcomer-consultation';
import { whyUnreachable } from '../calls/invitations';
import type { Master } from '../masters/master';
import { message, notify } from '../notifications/notifications';
import { notice } from '../notifications/words';
import { newId } from '../people/people';
import type { Person } from '../people/person';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';

const LOOK_EVERY_MS = 5000;

const reminders = shelf(() => new Map<string, NewcomerConsultationReminder>());

export const reminderOf = (store: Store, person: Person, masterId: string) =>
  store.get(reminders).get(`${person.id}:${masterId}`);

export function setReminder(store: Store, person: Person, master: Master): NewcomerConsultationReminder {
  const standing = reminderOf(store, person, master.id);
  // A repeated request must not start a second chain of looks. A delivered or cancelled reminder
  // is replaced by a new one.
  if (standing?.status === 'active') return standing;
  const { clock } = store;
  const reminder: NewcomerConsultationReminder = {
    reminderId: newId(),
    masterId: master.id,
    status: 'active',
    createdAt: clock.iso(),
    cancelledAt: null,
    deliveredAt: null,
    revision: 1,
  };
  store.get(reminders).set(`${person.id}:${master.id}`, reminder);

  function look() {
    // Cancelling leaves the timer running, so the look that is still due ends here.
    if (reminder.status !== 'active') return;
    if (whyUnreachable(store, person, master)) return void clock.after(LOOK_EVERY_MS, look);
    Object.assign(reminder, {
      status: 'delivered',
      deliveredAt: clock.iso(),
      revision: reminder.revision + 1,
    });
    notify(store, person.id, {
      ...message(newId(), clock.iso(), notice('masterIsFree', { name: master.displayName })),
      action: { type: 'open_master', masterId: master.id },
    });
  }
  // Even a master who is free already is announced only after the first five seconds.
  clock.after(LOOK_EVERY_MS, look);
  return reminder;
}

export function cancelReminder(store: Store, person: Person, masterId: string): NewcomerConsultationReminder {
  const reminder = reminderOf(store, person, masterId);
  if (!reminder) throw new Refusal(404, 'NOT_FOUND', 'There is no such reminder.');
  // A delivered reminder stays delivered, and its revision does not move.
  if (reminder.status !== 'active') return reminder;
  return Object.assign(reminder, {
    status: 'cancelled',
    cancelledAt: store.clock.iso(),
    revision: reminder.revision + 1,
  });
}
