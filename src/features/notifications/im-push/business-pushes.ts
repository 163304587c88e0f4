import { type TencentBusinessPushExt, tencentBusinessPushExtSchema } from '@orlavo/shared-types/notification';
import { isRecord } from '@/core/is-record';
import { createListeners } from '@/core/listeners';
import { type AppPushNotification, readEmbeddedRecord } from '@/features/push/public/data';
import { businessOpen, readPendingBusinessPushOpen } from './pending-opens';

const messages = createListeners<[AppPushNotification]>();
const opens = createListeners<[]>();

export const subscribeToTimPushBusinessNotifications = messages.add;
export const subscribeToTimPushBusinessNotificationOpens = opens.add;

const readExtension = (value: unknown) =>
  tencentBusinessPushExtSchema.safeParse(readEmbeddedRecord(value)).data;

// Its words aren't pushed: they are read from the server.
const toMessage = (data: TencentBusinessPushExt): AppPushNotification => ({
  id: `tim-business:${data.notificationId}`,
  title: null,
  body: null,
  data,
  receivedAt: Date.now(),
});

/** Answers whether the message was a business notification. */
export function receiveTimPushBusinessNotification(message: unknown): boolean {
  const data = readExtension(isRecord(message) ? (message.ext ?? message.Ext ?? message) : message);
  if (data) messages.tell(toMessage(data));
  return data !== undefined;
}

/** Keeps a tap until its recipient can open it. Answers whether it was on a business notification. */
export function captureTimPushBusinessNotificationOpen(payload: unknown): boolean {
  const data = readExtension(payload);
  if (!data) return false;
  const held = readPendingBusinessPushOpen()?.data;
  if (held?.notificationId !== data.notificationId || held.recipientUserId !== data.recipientUserId)
    businessOpen.set({ data, storedAt: Date.now() });
  opens.tell();
  return true;
}

/** Another user's tap is dropped. */
export function consumeTimPushBusinessNotificationOpen(userId: string): AppPushNotification | null {
  const held = readPendingBusinessPushOpen()?.data;
  if (!held) return null;
  businessOpen.set(null);
  return held.recipientUserId === userId ? toMessage(held) : null;
}
