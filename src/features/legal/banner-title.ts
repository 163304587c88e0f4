/*
 * Fetches a home banner's title in one language. A language that the schema doesn't know throws
 * before any request is sent, and an answer of the wrong shape rejects too.
 */
import {
  type HomeBannerLocalizedTitleResponse,
  homeBannerLocalizedTitleResponseSchema,
} from '@orlavo/shared-types/home-banner';
import { type TranslationLanguage, translationLanguageSchema } from '@orlavo/shared-types/translation';
import { apiGet, apiPath, buildApiUrl } from '@/services/api';

export async function loadLocalizedHomeBannerTitle(
  bannerId: string,
  language: TranslationLanguage,
): Promise<HomeBannerLocalizedTitleResponse> {
  const locale = translationLanguageSchema.parse(language);
  const url = buildApiUrl(`${apiPath`/home/banners/${bannerId}/localized-title`}?locale=${locale}`);
  return homeBannerLocalizedTitleResponseSchema.parse(await apiGet(url));
}
