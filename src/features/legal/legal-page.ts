/*
 * Builds the web address of a legal document from its type, the reader's language and the device's
 * application id and region. getLegalPage joins the parts: the table gives the path and titles,
 * and two resolvers give the language segment and the entity in the query. isOwnWebsite compares
 * an address with the same configured base address.
 */
import type { AppLanguage } from '@orlavo/shared-types/locales';
import { buildSettings, resolveServerAddress } from '@/core/build-settings';
import { appInfo, getDeviceLocales } from '@/platform/app-info';

// The documents of the web site: where each stands, and the text that names it in the app.
const LEGAL_PAGES = {
  userAgreement: {
    slug: 'user-agreement',
    title: 'User Agreement',
    titleKey: 'profile:settings.rows.userAgreement',
  },
  privacyPolicy: {
    slug: 'privacy-policy',
    title: 'Privacy Policy',
    titleKey: 'profile:settings.rows.privacyPolicy',
  },
  rechargeAgreement: {
    slug: 'recharge-agreement',
    title: 'Top-Up Agreement',
    titleKey: 'home:payment.termsLink',
  },
  consultantAgreement: {
    slug: 'consultant-agreement',
    title: 'Consultant Agreement',
    titleKey: 'master:becomeAMaster.terms.consultantEntry',
  },
  platformServiceNorms: {
    slug: 'platform-service-norms',
    title: 'Platform Service Norms',
    titleKey: 'master:becomeAMaster.terms.platformServiceNorms',
  },
  onlineServiceAgreement: {
    slug: 'online-service-agreement',
    title: 'Online Service Agreement',
    titleKey: 'party:detail.voiceConsult.agreementName',
  },
} as const;

export type LegalType = keyof typeof LEGAL_PAGES;

/**
 * Object.hasOwn refuses inherited names such as 'toString', which the `in` operator would let
 * through.
 */
export const isLegalType = (text: unknown): text is LegalType =>
  typeof text === 'string' && Object.hasOwn(LEGAL_PAGES, text);

interface LegalDeviceContext {
  applicationId: string | null;
  regionCode: string | null;
}

/**
 * Only the first device locale counts. An empty list gives a null region, which resolves to
 * 'overseas' unless the application id decides first.
 */
export const getCurrentLegalDeviceContext = (): LegalDeviceContext => ({
  applicationId: appInfo.applicationId,
  regionCode: getDeviceLocales()[0]?.regionCode ?? null,
});

// The company that an agreement is made with.
export function resolveLegalEntity({ applicationId, regionCode }: LegalDeviceContext) {
  // The application id comes before the region, so a match gives 'china_huawei' wherever the
  // device is. The first test keeps a null or empty id from matching an equally empty setting.
  if (applicationId && applicationId === buildSettings.huaweiApplicationId) return 'china_huawei';
  return regionCode?.toUpperCase() === 'CN' ? 'china_other' : 'overseas';
}

/**
 * Keys are bare language codes in small letters. `satisfies` makes a missing app language a
 * compile error, while the declared type keeps lookups possibly undefined, so callers need a
 * fallback.
 */
const AGREEMENT_LOCALES: Record<string, string | undefined> = {
  en: 'en-sg',
  zh: 'zh-cn',
  ms: 'ms-my',
  th: 'th-th',
  id: 'id-id',
  vi: 'vi-vn',
  fil: 'fil-ph',
  tl: 'fil-ph',
  km: 'km-kh',
} satisfies Record<AppLanguage | 'fil' | 'tl', string>;

/**
 * Only the part before the first hyphen counts: ' zh-CN ' becomes 'zh' and gives 'zh-cn', as
 * 'zh-TW' would too. An unlisted language such as 'fr' gets 'en-sg'.
 */
export const resolveLegalAgreementLocale = (locale: string): string =>
  AGREEMENT_LOCALES[locale.trim().toLowerCase().split('-', 1)[0] ?? ''] ?? 'en-sg';

export function getLegalPage(type: LegalType, locale: string, context = getCurrentLegalDeviceContext()) {
  const { slug, title, titleKey } = LEGAL_PAGES[type];
  const site = resolveServerAddress(buildSettings.webBaseUrl);
  const url = `${site}/${slug}/${resolveLegalAgreementLocale(locale)}/?entity=${resolveLegalEntity(context)}`;
  return { title, titleKey, url };
}

/**
 * An origin is scheme, host and port, so the path doesn't matter. `new URL` throws on text it
 * can't parse, so pass in only addresses already known to be valid.
 */
export const isOwnWebsite = (url: string): boolean =>
  new URL(url).origin === new URL(resolveServerAddress(buildSettings.webBaseUrl)).origin;
