import { describe, expect, it } from 'vitest';
import { checkRecords } from '../testing/check-records';
import {
  articleBlockSchema,
  articleByIdsQuerySchema,
  articlePublicationOptionsSchema,
  articleSearchQuerySchema,
  articleTitleSchema,
  articleTranslationMetadataSchema,
  parseArticleMarkdownBlocks,
} from '.';

describe('articles', () => {
  const image = { id: 'b1', type: 'image', imageUrl: 'https://example.com/a.png', caption: null };
  const translated = { mode: 'manual', sourceHash: 'abc' };
  checkRecords([
    [
      'a picture by default',
      articleBlockSchema,
      image,
      { gives: { ...image, width: 'full', aspectRatio: '16:9' } },
    ],
    ['a picture of half the width', articleBlockSchema, { ...image, width: 'half' }, 'refused'],
    ['a picture that may have a caption', articleBlockSchema, { ...image, caption: undefined }, 'refused'],
    ['an unknown block', articleBlockSchema, { id: 'b1', type: 'quote', text: 'x' }, 'refused'],
    ['titles in three languages', articleTitleSchema, { en: 'Moon', 'zh-CN': '月', ms: 'Bulan' }, 'accepted'],
    ['an empty title', articleTitleSchema, { en: 'Moon', 'zh-CN': '月', ms: 'Bulan', th: '' }, 'refused'],
    [
      'a search',
      articleSearchQuerySchema,
      { q: '  moon  ', page: '2' },
      { gives: { q: 'moon', page: 2, pageSize: 10 } },
    ],
    ['a large page', articleSearchQuerySchema, { q: 'moon', pageSize: 21 }, 'refused'],
    [
      'ids in one text',
      articleByIdsQuerySchema,
      { ids: ' a, ,b' },
      { gives: { ids: ['a', 'b'], locale: 'en' } },
    ],
    ['ids in a list', articleByIdsQuerySchema, { ids: ['a,b'] }, { gives: { ids: ['a,b'], locale: 'en' } }],
    ['no ids', articleByIdsQuerySchema, { ids: ',' }, 'refused'],
    [
      'a time in milliseconds',
      articleTranslationMetadataSchema,
      { ...translated, translatedAt: 0 },
      { gives: { ...translated, translatedAt: new Date(0) } },
    ],
    ['no time', articleTranslationMetadataSchema, { ...translated, translatedAt: null }, 'refused'],
    [
      'a translation that is not published',
      articlePublicationOptionsSchema,
      { targetLocales: ['en'], forceTranslationLocales: ['en', 'ms'] },
      {
        issues: [
          [
            'forceTranslationLocales',
            'Forced translation locale ms must also be selected as a target locale',
          ],
        ],
      },
    ],
  ]);
});

describe('the markdown of a paragraph', () => {
  const paragraph = (content: string) => ({ type: 'paragraph', content });
  const list = (...items: string[]) => ({ type: 'unordered-list', items });
  it.each([
    ['nothing', '', []],
    ['two lines', 'a\r\n  b', [paragraph('a\n  b')]],
    [
      'a list between texts',
      'a\n- b\n  * c \n\n- d\ne',
      [paragraph('a'), list('b', 'c'), list('d'), paragraph('e')],
    ],
    ['an empty item', '* ', [list('')]],
    ['markers without a space', '-a\n**b**\n1. c', [paragraph('-a\n**b**\n1. c')]],
  ])('%s', (_what, text, blocks) => {
    expect(parseArticleMarkdownBlocks(text)).toEqual(blocks);
  });
});
