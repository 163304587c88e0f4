/*
 * Answers with one banner's title in the language asked for, or in English where that is missing.
 * The titles are kept on a shelf of the store, starting with a single banner.
 */
import { homeBannerLocalizedTitleResponseSchema } from '@orlavo/shared-types/home-banner';
import { translationLanguageSchema } from '@orlavo/shared-types/translation';
import { z } from 'zod';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { shelf } from '../store';

/**
 * English is the one required title, because every other language falls back to it.
 */
type Titles = { en: string } & Partial<Record<z.infer<typeof translationLanguageSchema>, string>>;

const bannerTitles = shelf(
  () => new Map<string, Titles>([['new-moon', { en: 'The new moon and you', 'zh-CN': '新月与你' }]]),
);

export default function homeBanners({ api, store }: Sandbox) {
  api.get('/home/banners/:id/localized-title', (c) => {
    const { locale } = readQuery(c, z.object({ locale: translationLanguageSchema }));
    const bannerId = c.req.param('id');
    const titles = store.get(bannerTitles).get(bannerId);
    if (!titles) throw new Refusal(404, 'HOME_BANNER_NOT_FOUND', 'There is no such banner.');
    // For new-moon, zh-CN gives its own title with fallback false; a language without an entry
    // gives "The new moon and you" with fallback true.
    return reply(c, homeBannerLocalizedTitleResponseSchema, {
      bannerId,
      locale,
      title: titles[locale] ?? titles.en,
      fallback: !titles[locale],
    });
  });
}
