/*
 * Builds the web address of a legal document and tells whether an unknown value names one.
 */
import { buildSettings, resolveServerAddress } from '@/core/build-settings';
import type { AppLocale } from '@/i18n';
import { getDeviceLocales } from '@/platform/app-info';

const SLUGS = {
  userAgreement: 'user-agreement',
  privacyPolicy: 'privacy-policy',
} as const;

export type LegalDocument = keyof typeof SLUGS;

/**
 * A route parameter may be missing or an array; the typeof test refuses both.
 */
export const isLegalDocument = (name: unknown): name is LegalDocument =>
  typeof name === 'string' && Object.hasOwn(SLUGS, name);

const SITE_LOCALES: Record<AppLocale, string> = {
  en: 'en-sg',
  'zh-CN': 'zh-cn',
  ms: 'ms-my',
  th: 'th-th',
  id: 'id-id',
  vi: 'vi-vn',
  km: 'km-kh',
};

// The web site's page for the reader's language, under the company that serves the reader's region.
export function getLegalPageUrl(document: LegalDocument, locale: AppLocale): string {
  // Only the first device locale counts, and an unknown region means overseas: 'privacyPolicy' in
  // 'km' ends in /privacy-policy/km-kh/?entity=overseas.
  const isInMainlandChina = getDeviceLocales()[0]?.regionCode?.toUpperCase() === 'CN';
  const site = resolveServerAddress(buildSettings.webBaseUrl);
  return `${site}/${SLUGS[document]}/${SITE_LOCALES[locale]}/?entity=${isInMainlandChina ? 'china_other' : 'overseas'}`;
}
