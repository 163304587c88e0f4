/*
 * Keeps pending business and marketing opens under a storage key of their own, with a schema that
 * turns an unfit or outdated value into null. Both readers run the migration first, so a marketing
 * open left under the business key is found in its new place.
 */
import { tencentBusinessPushExtSchema } from '@orlavo/shared-types/notification';
import { z } from 'zod';
import { classifyPushNotificationOpen } from '../opens/open-envelope';
import { isYoung, keptTap } from './kept-tap';

export const MARKETING_PENDING_OPEN_KEY = 'push-notifications.tim-marketing-pending-open.v1';

const businessSchema = z.object({ data: tencentBusinessPushExtSchema, storedAt: z.number() }).refine(isYoung);

/**
 * Title and body are only words to show: a bad one becomes null and the open is still kept.
 */
const marketingSchema = z
  .object({
    data: z.record(z.string(), z.unknown()),
    title: z.string().nullable().catch(null),
    body: z.string().nullable().catch(null),
    storedAt: z.number(),
  })
  .refine((open) => isYoung(open) && classifyPushNotificationOpen(open).kind === 'marketing');

const readMarketing = (stored: unknown) => marketingSchema.safeParse(stored).data ?? null;

export const businessOpen = keptTap(
  'push-notifications.tim-business-pending-open.v1',
  (stored) => businessSchema.safeParse(stored).data ?? null,
);
export const marketingOpen = keptTap(MARKETING_PENDING_OPEN_KEY, readMarketing);

/** Earlier versions kept both kinds under the business key. */
export function migrateLegacyMarketingPushOpen(): void {
  const legacy = readMarketing(businessOpen.peek());
  if (!legacy) return;
  // An open already under the marketing key wins. The legacy one is cleared either way, so it is
  // moved once.
  if (!marketingOpen.get()) marketingOpen.set(legacy);
  businessOpen.set(null);
}

export function readPendingBusinessPushOpen() {
  migrateLegacyMarketingPushOpen();
  return businessOpen.get();
}

export function readPendingMarketingPushOpen() {
  migrateLegacyMarketingPushOpen();
  return marketingOpen.get();
}
