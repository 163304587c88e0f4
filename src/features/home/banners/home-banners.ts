/*
 * Talks to the banner endpoints: one loader serves both the general and the targeted list, and a
 * click is posted by banner id. Answers pass through a schema, so a failed request or parse
 * rejects the promise.
 */
import {
  homeBannerClickResponseSchema,
  homeBannerListResponseSchema,
} from '@orlavo/shared-types/home-banner';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';

async function loadList(path: string, country: string | null) {
  // Without a country the parameter is left out entirely.
  const url = buildApiUrl(country ? `${path}?country=${encodeURIComponent(country)}` : path);
  return lenient(homeBannerListResponseSchema).parse(await apiGet(url)).items;
}

export const loadHomeBanners = (country: string | null = null) => loadList('/home/banners', country);
export const loadTargetedHomeBanners = (country: string | null = null) =>
  loadList('/home/marketing-banners', country);

export const recordHomeBannerClick = async (bannerId: string) =>
  homeBannerClickResponseSchema.parse(await apiPost(buildApiUrl(apiPath`/home/banners/${bannerId}/click`)))
    .recorded;
