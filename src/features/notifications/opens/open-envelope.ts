/*
 * Sorts the data of a tapped push into one of four kinds and derives the name under which its open
 * is claimed. The data is normalised first, then tried as marketing, as business and as the legacy
 * route, and what fits none is unknown. Each attempt needs its fields complete, otherwise the next
 * one gets its turn.
 */
import { type MarketingJump, marketingJumpSchema } from '@orlavo/shared-types/marketing';
import {
  normalizePushNotificationData,
  type PushData,
  readEmbeddedRecord,
  trimmedOrNull,
} from '@/features/push/public/data';

/** What a tap on a push means. */
type PushOpenEnvelope =
  | { kind: 'marketing'; deliveryId: string; jump: MarketingJump }
  | { kind: 'business'; schemaVersion: '3'; notificationId: string }
  | { kind: 'legacy_business'; route: '/notifications' }
  | { kind: 'unknown' };

export function classifyPushNotificationOpen(notification: { data?: PushData | null }): PushOpenEnvelope {
  const data = normalizePushNotificationData(notification.data);
  const deliveryId = trimmedOrNull(data.marketingDeliveryId);
  if (data.type === 'marketing' && deliveryId) {
    const jump = marketingJumpSchema.safeParse(readEmbeddedRecord(data.marketingJump)).data;
    // A jump that the schema refuses doesn't end the search: the same push may still be a valid
    // business one.
    if (jump) return { kind: 'marketing', deliveryId, jump };
  }
  const notificationId = trimmedOrNull(data.notificationId);
  // The version is compared as text, after normalising; the number 3 in the raw data passes too.
  if (data.kind === 'business' && data.schemaVersion === '3' && notificationId)
    return { kind: 'business', schemaVersion: '3', notificationId };
  return data.route === '/notifications'
    ? { kind: 'legacy_business', route: data.route }
    : { kind: 'unknown' };
}

/** The name under which an open is claimed. */
export function getEnvelopeIdentity(envelope: PushOpenEnvelope, messageId: string): string {
  // Delivery and notification ids stay the same whichever road a push takes, so its copies share
  // one claim. The other kinds have only the message id to go by.
  if (envelope.kind === 'marketing') return `marketing:${envelope.deliveryId}`;
  if (envelope.kind === 'business') return `business:${envelope.notificationId}`;
  return `${envelope.kind}:${messageId}`;
}
