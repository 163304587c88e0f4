/*
 * Loads article covers ahead of need and remembers which addresses succeeded, so that later calls
 * fetch only the rest.
 */
import { resolveMediaUrl } from '@/core/addresses/media-url';
import { prefetchPicture } from '@/platform/picture';

const prefetched = new Set<string>();

/** A cover that didn't load is tried again the next time. */
export async function prefetchArticleCoverImages(
  articles: readonly { coverImageUrl: string }[],
): Promise<void> {
  // A set, so a cover shared by several articles is fetched once per call.
  const missing = new Set(
    articles.map(({ coverImageUrl }) => coverImageUrl).filter((url) => !prefetched.has(url)),
  );
  await Promise.all(
    [...missing].map(async (url) => {
      if (await prefetchPicture(resolveMediaUrl(url))) prefetched.add(url);
    }),
  );
}

export const resetPrefetchedArticleCoverImages = () => prefetched.clear();
