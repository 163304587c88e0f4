import { liveGiftCatalogResponseSchema } from '@orlavo/shared-types/live-gift';
import { apiGet, buildApiUrl } from '@/services/api';

/** The gifts on sale, named in that language. */
export const listLiveGiftCatalog = async (locale?: string) =>
  liveGiftCatalogResponseSchema.parse(
    await apiGet(buildApiUrl('/live-gifts/catalog'), {
      headers: locale ? { 'Accept-Language': locale } : {},
    }),
  );
