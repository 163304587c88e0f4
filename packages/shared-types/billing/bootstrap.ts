/*
 * Describes the exchange in which the app reports its device and version and receives the billing
 * phase, wallet, campaign result and prices in one answer. The parts are validated together, so a
 * fault in the wallet or the prices fails the whole answer. The phase and the two payment flags
 * are separate fields with no rule between them, so neither can be derived from the other here.
 */
import { z } from 'zod';
import { countSchema, positiveIntSchema, trimmedText } from '../common';
import { walletSnapshotSchema } from './wallet';

export const billingPhaseSchema = z.enum(['FREE_EXPERIENCE', 'PAYMENT_PREHEAT', 'PAID_PHASE']);
export type BillingPhase = z.infer<typeof billingPhaseSchema>;

export const billingAnnouncementSchema = z.object({
  code: trimmedText(),
  title: trimmedText(),
  linkType: z.enum(['DETAIL']),
});
export type BillingAnnouncement = z.infer<typeof billingAnnouncementSchema>;

export const billingCampaignGrantResultSchema = z.object({
  granted: z.boolean(),
  grantType: trimmedText().nullable(),
  grantedCoins: countSchema,
});
export type BillingCampaignGrantResult = z.infer<typeof billingCampaignGrantResultSchema>;

export const appBootstrapRequestSchema = z.object({
  deviceId: trimmedText(1, 128),
  appVersion: trimmedText(1, 64),
  platform: z.enum(['ios', 'android']),
  buildVersion: trimmedText(1, 64).optional(),
});
export type AppBootstrapRequest = z.infer<typeof appBootstrapRequestSchema>;

/**
 * The fallback on `announcements` replaces the whole list, not just the entry that failed: one
 * valid announcement beside one with an unknown `linkType` gives [].
 */
export const appBootstrapResponseSchema = z.object({
  phase: billingPhaseSchema,
  showRecharge: z.boolean(),
  cashPayEnabled: z.boolean(),
  walletSnapshot: walletSnapshotSchema,
  campaignGrantResult: billingCampaignGrantResultSchema,
  pricing: z.object({
    voice: z.object({ unitCoins: positiveIntSchema, stepMinutes: positiveIntSchema }),
    text: z.object({
      unitCoins: positiveIntSchema,
      maxMasterReplies: positiveIntSchema,
      validDurationHours: positiveIntSchema,
    }),
  }),
  /** Shown nowhere yet: one of a new kind must not hide the wallet. */
  announcements: z.array(billingAnnouncementSchema).catch([]),
});
export type AppBootstrapResponse = z.infer<typeof appBootstrapResponseSchema>;
