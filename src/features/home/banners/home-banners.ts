import {
  type HomeBannerLocalizedTitleResponse,
  homeBannerClickResponseSchema,
  homeBannerListResponseSchema,
  homeBannerLocalizedTitleResponseSchema,
} from '@orlavo/shared-types/home-banner';
import { type TranslationLanguage, translationLanguageSchema } from '@orlavo/shared-types/translation';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';

export async function loadLocalizedHomeBannerTitle(
  bannerId: string,
  language: TranslationLanguage,
): Promise<HomeBannerLocalizedTitleResponse> {
  const locale = translationLanguageSchema.parse(language);
  const url = buildApiUrl(`${apiPath`/home/banners/${bannerId}/localized-title`}?locale=${locale}`);
  return homeBannerLocalizedTitleResponseSchema.parse(await apiGet(url));
}

async function loadList(path: string, country: string | null) {
  const url = buildApiUrl(country ? `${path}?country=${encodeURIComponent(country)}` : path);
  return homeBannerListResponseSchema.parse(await apiGet(url)).items;
}

export const loadHomeBanners = (country: string | null = null) => loadList('/home/banners', country);
export const loadTargetedHomeBanners = (country: string | null = null) =>
  loadList('/home/marketing-banners', country);

export const recordHomeBannerClick = async (bannerId: string) =>
  homeBannerClickResponseSchema.parse(await apiPost(buildApiUrl(apiPath`/home/banners/${bannerId}/click`)))
    .recorded;
