/*
 * Flattens the payload of a tapped push, classifies it, and then either queues a marketing open
 * for the signed-in user or stores it until a later call finds one. Resuming sends the stored open
 * through the same path, so both ways pass the same checks.
 */
import {
  isLiveStartPushNotificationData,
  normalizePushNotificationData,
  type PushData,
  readEmbeddedRecord,
  textOrNull,
} from '@/features/push/public/data';
import { getUserId } from '@/store/auth.store';
import { classifyPushNotificationOpen } from '../opens/open-envelope';
import { queuePushOpen } from '../opens/queue-open';
import { marketingOpen, readPendingMarketingPushOpen } from './pending-opens';

/**
 * Goes down through nested `ext` or `Ext` to the innermost record and lays the outer title and
 * body over it. `{ title: 'A', ext: { title: 'B', k: 1 } }` becomes title `A` with `k` kept.
 */
function unwrap(payload: unknown): PushData | null {
  const outer = readEmbeddedRecord(payload);
  const inner = outer && unwrap(outer.ext ?? outer.Ext);
  if (!outer || !inner) return outer;
  return {
    ...inner,
    title: outer.title ?? outer.Title ?? inner.title,
    body: outer.desc ?? outer.Desc ?? outer.body ?? inner.body,
  };
}

/** Opens a tapped offer, or keeps it until somebody has signed in. Answers whether the tap was on one. */
export function relayTimPushBusinessClick(payload: unknown): boolean {
  const record = unwrap(payload);
  if (!record || isLiveStartPushNotificationData(record)) return false;
  const data = normalizePushNotificationData(record);
  if (classifyPushNotificationOpen({ data }).kind !== 'marketing') return false;
  const held = readPendingMarketingPushOpen();
  if (getUserId()) {
    queuePushOpen({ id: textOrNull(data.notificationId) ?? 'timpush-business', data });
    marketingOpen.set(null);
  } else if (held?.data.marketingDeliveryId !== data.marketingDeliveryId) {
    marketingOpen.set({
      data,
      title: textOrNull(data.title),
      body: textOrNull(data.body),
      storedAt: Date.now(),
    });
  }
  return true;
}

export function resumeTimPushBusinessOpen(): void {
  const held = readPendingMarketingPushOpen();
  if (held) relayTimPushBusinessClick({ ...held.data, title: held.title, body: held.body });
}
