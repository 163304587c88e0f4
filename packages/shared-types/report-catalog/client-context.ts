/*
 * Validates how a client describes itself when it asks for the report catalog: version, store
 * channel, market and platform. The field list is shared by two object schemas, and each attaches
 * the same check that channel and platform fit together. A list query is either this full
 * description with a locale or a locale alone.
 */
import gte from 'semver/functions/gte.js';
import parse from 'semver/functions/parse.js';
import { z } from 'zod';
import { translationLanguageSchema } from '../translation';

/** Semantic versioning in its plain form: no leading "v", no build metadata. */
export const reportAppVersionSchema = z
  .string()
  .trim()
  .refine((text) => parse(text)?.version === text, 'Invalid semantic version');

/**
 * Compares by semantic version, not as text: 1.10.0 is at least 1.9.0, and 1.2.0-beta is below
 * 1.2.0. An invalid version throws, so validate both arguments first.
 */
export function isReportAppVersionAtLeast(version: string, minimum: string): boolean {
  return gte(version, minimum);
}

export const reportCatalogPlatformSchema = z.enum(['ios', 'android']);
export type ReportCatalogPlatform = z.infer<typeof reportCatalogPlatformSchema>;

export const reportCatalogDistributionChannelSchema = z.enum([
  'app-store',
  'google-play',
  'china-android',
  'development',
]);
export type ReportCatalogDistributionChannel = z.infer<typeof reportCatalogDistributionChannelSchema>;

export const reportPurchaseMarketSchema = z.enum(['CN', 'ROW']);
export type ReportPurchaseMarket = z.infer<typeof reportPurchaseMarketSchema>;

type Distribution = {
  distributionChannel: ReportCatalogDistributionChannel;
  platform: ReportCatalogPlatform;
};

/**
 * Reports the mismatch on platform: 'google-play' with 'ios' is refused there. The 'development'
 * channel meets neither condition and goes with both platforms.
 */
function validateDistributionPlatform(
  { distributionChannel, platform }: Distribution,
  context: z.RefinementCtx,
) {
  const refuse = (message: string) => context.addIssue({ code: 'custom', path: ['platform'], message });
  if (distributionChannel === 'app-store' && platform !== 'ios') {
    refuse('App Store distribution requires iOS');
  }
  const isAndroidChannel = distributionChannel === 'google-play' || distributionChannel === 'china-android';
  if (isAndroidChannel && platform !== 'android') refuse('Android distribution requires Android');
}

/** How a client describes itself when it lists or buys reports. */
const clientContextShape = {
  appVersion: reportAppVersionSchema,
  distributionChannel: reportCatalogDistributionChannelSchema,
  market: reportPurchaseMarketSchema,
  paymentCapabilityPolicy: z.literal('device-v1').optional(),
  platform: reportCatalogPlatformSchema,
};

export const reportCatalogClientContextSchema = z
  .object(clientContextShape)
  .superRefine(validateDistributionPlatform);
export type ReportCatalogClientContext = z.infer<typeof reportCatalogClientContextSchema>;

const localeSchema = translationLanguageSchema.default('en');

/**
 * Built from the bare fields, so the platform check has to be attached again here. A missing
 * locale becomes 'en'.
 */
export const reportCatalogContextListQuerySchema = z
  .strictObject({ locale: localeSchema, ...clientContextShape })
  .superRefine(validateDistributionPlatform);
export type ReportCatalogContextListQuery = z.infer<typeof reportCatalogContextListQuerySchema>;

export const reportCatalogLocaleListQuerySchema = z.strictObject({ locale: localeSchema });
export type ReportCatalogLocaleListQuery = z.infer<typeof reportCatalogLocaleListQuerySchema>;

/**
 * Strictness keeps the two forms apart. { locale: 'en' } fails the first for want of a version and
 * passes the second, while a locale with just a platform fails both instead of losing the platform
 * unnoticed.
 */
export const reportCatalogListQuerySchema = z.union([
  reportCatalogContextListQuerySchema,
  reportCatalogLocaleListQuerySchema,
]);
export type ReportCatalogListQuery = z.infer<typeof reportCatalogListQuerySchema>;
