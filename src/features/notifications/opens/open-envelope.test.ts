/*
 * Pins how push data in its various shapes is classified, by way of the identity under which the
 * open would be claimed.
 */
import { expect, it } from 'vitest';
import type { PushData } from '@/features/push/public/data';
import { classifyPushNotificationOpen, getEnvelopeIdentity } from './open-envelope';

const BUSINESS = { kind: 'business', schemaVersion: 3, notificationId: ' n-1 ' };
/**
 * Builds marketing fields whose jump is JSON text, as the classifier reads it from an embedded
 * record.
 */
const offer = (jump: object) => ({
  type: 'marketing',
  marketingDeliveryId: 'd-1',
  marketingJump: JSON.stringify({ fallbackPage: 'home', ...jump }),
});

// The cases cover nested JSON, an outer field that wins over the one in custom, and a wrong schema
// version. In the last two, marketing wins over business only while its jump is valid: 'live_room'
// fails the schema and leaves business:n-1.
it.each<[PushData | undefined, string]>([
  [undefined, 'unknown:m'],
  [{ custom: JSON.stringify(BUSINESS) }, 'business:n-1'],
  [{ key_message: 'no JSON', custom: JSON.stringify(JSON.stringify(BUSINESS)) }, 'business:n-1'],
  [{ custom: BUSINESS, notificationId: 'outer' }, 'business:outer'],
  [{ ...BUSINESS, schemaVersion: 2 }, 'unknown:m'],
  [{ ...BUSINESS, notificationId: ' ', route: '/notifications' }, 'legacy_business:m'],
  [{ ...BUSINESS, ...offer({ page: 'recharge' }) }, 'marketing:d-1'],
  [{ ...BUSINESS, ...offer({ page: 'live_room' }) }, 'business:n-1'],
])('claims %j as %s', (data, identity) => {
  expect(getEnvelopeIdentity(classifyPushNotificationOpen({ data }), 'm')).toBe(identity);
});
