/*
 * Defines the marketing channels and the user's switch for each of them. A preference carries a
 * version, and an update must name the version it expects along with a request id.
 */
import { z } from 'zod';
import { countSchema, offsetDateTimeSchema } from '../common';
import { identifierSchema } from './identifier';

/**
 * Task content and frequency caps spell out their channel names themselves, so a channel added
 * here does not reach them by itself.
 */
export const MARKETING_CHANNELS = ['email', 'push', 'popup', 'in_app', 'banner'] as const;
export const marketingChannelSchema = z.enum(MARKETING_CHANNELS);
export type MarketingChannel = z.infer<typeof marketingChannelSchema>;

export const marketingPreferenceSchema = z.object({
  channel: marketingChannelSchema,
  enabled: z.boolean(),
  version: countSchema,
  updatedAt: offsetDateTimeSchema.nullable(),
});
export type MarketingPreference = z.infer<typeof marketingPreferenceSchema>;

/**
 * Length and uniqueness together prove that each channel occurs exactly once. Five entries with
 * 'email' twice give a set of 4 against a length of 5 and are refused.
 */
export const marketingPreferencesResponseSchema = z.object({
  preferences: z
    .array(marketingPreferenceSchema)
    .length(MARKETING_CHANNELS.length)
    .refine(
      (all) => new Set(all.map(({ channel }) => channel)).size === all.length,
      'Channels must be unique',
    ),
});
export type MarketingPreferencesResponse = z.infer<typeof marketingPreferencesResponseSchema>;

export const updateMarketingPreferenceSchema = z.object({
  enabled: z.boolean(),
  expectedVersion: countSchema,
  requestId: identifierSchema,
});
export type UpdateMarketingPreference = z.infer<typeof updateMarketingPreferenceSchema>;
