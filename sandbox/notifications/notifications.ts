import { LIN } from '../people/seed';
import { pushNotification } from '../push/deliveries';
import { type Store, shelf } from '../store';
import type { SentNotification } from './sent-notification';
import { type Notice, notice, readBy } from './words';

export const message = (id: string, createdAt: string, words: Notice): SentNotification => ({
  id,
  ...words,
  category: 'system',
  isRead: false,
  readAt: null,
  createdAt,
  schemaVersion: 3,
  contentMetadata: { source: 'human_authored' },
  expiresAt: null,
  type: 'content_recommendation',
  action: { type: 'open_notifications' },
  resource: null,
});

/** Everybody's notifications, the newest first. Those of the seeds are read, or the home would open with a dialog. */
export const notifications = shelf(
  () =>
    new Map<string, SentNotification[]>([
      [
        LIN.id,
        [
          message('n-2', '2026-03-02T01:00:00Z', notice('newMoon')),
          message('n-1', '2026-01-05T08:20:00Z', notice('welcome')),
        ].map((item) => ({ ...item, isRead: true, readAt: item.createdAt })),
      ],
    ]),
);

export const notificationsOf = (store: Store, personId: string) =>
  store.get(notifications).get(personId) ?? [];

/** As its reader reads it. */
export function writtenFor(store: Store, personId: string, item: SentNotification) {
  const text = readBy(store, personId, item);
  return { ...item, ...text, content: { ...text, imageUrl: null } };
}

/** Whoever reads of a call later reads that it has been. */
export function rewordInvitation(store: Store, personId: string, invitationId: string, words: Notice) {
  const isInvitation = ({ resource }: SentNotification) =>
    resource?.type === 'realtime_call_invitation' && resource.invitationId === invitationId;
  for (const item of notificationsOf(store, personId).filter(isInvitation)) Object.assign(item, words);
}

/** Puts it at the top of the person's list, and pushes it to their device. */
export function notify(store: Store, personId: string, item: SentNotification) {
  store.get(notifications).set(personId, [item, ...notificationsOf(store, personId)]);
  pushNotification(store, personId, item);
}
