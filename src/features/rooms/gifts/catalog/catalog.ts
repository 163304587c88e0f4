import { liveGiftCatalogResponseSchema } from '@orlavo/shared-types/live-gift';
import { apiGet, buildApiUrl } from '@/services/api';
import { lenient } from '@/services/api/lenient';

/** The gifts on sale, named in that language. */
export const listLiveGiftCatalog = async (locale?: string) =>
  lenient(liveGiftCatalogResponseSchema).parse(
    await apiGet(buildApiUrl('/live-gifts/catalog'), {
      headers: locale ? { 'Accept-Language': locale } : {},
    }),
  );
