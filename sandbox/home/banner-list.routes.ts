/*
 * Serves the home page's banners and draws their pictures. The list and the picture route both
 * work from BANNERS: the list puts an id and a language into each picture's URL, and the picture
 * route takes them out again to find the photo and the words to lay over it. Nothing here is
 * written to the store.
 */
import { readFile } from 'node:fs/promises';
import {
  homeBannerClickResponseSchema,
  homeBannerListResponseSchema,
} from '@orlavo/shared-types/home-banner';
import { languageOf } from '@orlavo/shared-types/locales';
import { reply } from '../contract';
import type { Sandbox } from '../domain';
import { readIn, type Translated } from '../languages';
import { mediaUrl } from '../media';

/**
 * An id is used three times: as the bannerId, as a part of the picture's URL and as the name of
 * the .webp under media/banners, so a new entry needs a picture of that name. Titles go by
 * position, which is why equal Malay and Indonesian ones are both written out.
 */
const BANNERS: { id: string; path: string; titles: Translated }[] = [
  // Whoever has to read an article for their beans is led to the home.
  {
    id: 'articles',
    path: '/home-search',
    titles: [
      'Stories of the stars',
      '星空下的好文章',
      'Kisah bintang',
      'Kisah bintang',
      'เรื่องเล่าจากดวงดาว',
      'Chuyện các vì sao',
      'រឿងរ៉ាវនៃផ្កាយ',
    ],
  },
  {
    id: 'charts',
    path: '/more-services',
    titles: [
      'Explore your charts',
      '探索你的命盘',
      'Terokai carta anda',
      'Jelajahi baganmu',
      'สำรวจดวงของคุณ',
      'Khám phá lá số',
      'មើលតារាងរបស់អ្នក',
    ],
  },
  {
    id: 'points',
    path: '/points-center',
    titles: [
      'A gift every day',
      '每日签到有礼',
      'Hadiah setiap hari',
      'Hadiah setiap hari',
      'ของขวัญทุกวัน',
      'Quà mỗi ngày',
      'កាដូរាល់ថ្ងៃ',
    ],
  },
];

export default function bannerLists({ api, media, signedIn }: Sandbox) {
  api.get('/home/banners', (c) => {
    // Without a language that languageOf knows, both the title and the picture's URL fall back to
    // English, so the two agree.
    const language = languageOf(c.req.header('accept-language')) ?? 'en';
    const items = BANNERS.map(({ id, path, titles }) => ({
      bannerId: id,
      title: readIn(titles, language),
      coverImageUrl: mediaUrl(`home/lettered/${id}/${language}/banner.svg`),
      jumpType: 'internal' as const,
      jumpPath: path,
    }));
    return reply(c, homeBannerListResponseSchema, { items });
  });

  api.get('/home/marketing-banners', (c) => {
    // Called for its check alone; the list is empty for whoever is signed in.
    signedIn(c);
    return reply(c, homeBannerListResponseSchema, { items: [] });
  });

  api.post('/home/banners/:id/click', (c) => reply(c, homeBannerClickResponseSchema, { recorded: true }));

  // A banner carries its words in its picture. The narrowest phone crops about 105 from each side of it.
  media.get('/home/lettered/:id/:language/banner.svg', async (c) => {
    const banner = BANNERS.find(({ id }) => id === c.req.param('id'));
    if (!banner) return c.notFound();
    // The path is built from the id of the entry found, not from the request, so only listed names
    // reach the disk.
    const picture = await readFile(new URL(`media/banners/${banner.id}.webp`, import.meta.url), 'base64');
    // The photo is embedded as base64 because browsers load nothing external for an SVG shown as
    // an image. Text starts at 160, so a crop of 105 still leaves 55 to its left.
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="1074" height="300" viewBox="0 0 1074 300"><image width="1074" height="300" href="data:image/webp;base64,${picture}"/><text x="160" y="160" font-family="sans-serif" font-size="50" font-weight="700" fill="#FFF6DC">${readIn(banner.titles, c.req.param('language'))}</text></svg>`;
    return c.body(svg, 200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' });
  });
}
