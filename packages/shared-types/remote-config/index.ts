/*
 * Checks the remote configuration a client receives: a list of keyed values plus one revision for
 * the whole. Values may be any JSON here, so a known key needs its own schema on top.
 */
import { z } from 'zod';
import { trimmedText, utcDateTimeSchema } from '../common';

/**
 * Separators stand singly between parts: 'report.v1' passes, 'report..v1' and 'report.' do not.
 */
export const appRemoteConfigKeySchema = trimmedText(1, 120).regex(/^[a-z][a-z0-9]*(?:[._-][a-z0-9]+)*$/, {
  message: 'Remote config key must use lowercase letters, numbers, dots, underscores, or hyphens',
});

export const appRemoteConfigValueSchema = z.json();

export const appRemoteConfigEntrySchema = z.object({
  key: appRemoteConfigKeySchema,
  revision: z.int().positive(),
  value: appRemoteConfigValueSchema,
  publishedAt: utcDateTimeSchema,
});
export type AppRemoteConfigEntry = z.infer<typeof appRemoteConfigEntrySchema>;

/**
 * This revision is a string of 64 lowercase hex digits, unlike the counting number of each entry.
 */
export const getAppRemoteConfigResponseSchema = z.object({
  revision: z.string().regex(/^[0-9a-f]{64}$/),
  configs: z.array(appRemoteConfigEntrySchema),
});
export type GetAppRemoteConfigResponse = z.infer<typeof getAppRemoteConfigResponseSchema>;

export const HUAWEI_REPORT_VISIBILITY_CONFIG_KEY = 'report.huawei_visibility.v1';
export const huaweiReportVisibilityConfigSchema = z.strictObject({ enabled: z.boolean() });
export type HuaweiReportVisibilityConfig = z.infer<typeof huaweiReportVisibilityConfigSchema>;
