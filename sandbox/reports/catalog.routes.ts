import {
  reportCatalogListQuerySchema,
  reportCatalogListResponseSchema,
} from '@orlavo/shared-types/report-catalog';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { mediaUrl } from '../media';

const REPORTS = [
  {
    type: 'love_2026',
    coins: 68,
    unlocked: 12840,
    en: ['Your year in love', 'When your heart opens, and what keeps it close.'],
    zh: ['年度爱情报告', '何时心动，如何相守。'],
  },
  {
    type: 'career_2026',
    coins: 68,
    unlocked: 9312,
    en: ['Your year at work', 'The months to push, and the months to prepare.'],
    zh: ['年度事业报告', '哪几个月宜进，哪几个月宜守。'],
  },
  {
    type: 'wealth_2026',
    coins: 88,
    unlocked: 7650,
    en: ['Your year in money', 'Where it comes from, and where it slips away.'],
    zh: ['年度财富报告', '财从何来，又向何处去。'],
  },
  {
    type: 'soulmate_portrait',
    coins: 128,
    unlocked: 21406,
    en: ['Soulmate portrait', 'The face that your chart is waiting for.'],
    zh: ['正缘画像', '看看命盘里等你的那张脸。'],
  },
];

export default function reportCatalog({ api }: Sandbox) {
  api.get('/reports/catalog', (c) => {
    const { locale } = readQuery(c, reportCatalogListQuerySchema);
    const items = REPORTS.map(({ type, coins, unlocked, en, zh }) => {
      const [title = '', summary = ''] = locale === 'zh-CN' ? zh : en;
      return {
        reportId: type,
        reportType: type,
        title,
        summary,
        coverImageUrl: mediaUrl(`reports/${type}.webp`),
        priceCoins: coins,
        displayUnlockedCount: unlocked,
        isNew: false,
      };
    });
    return reply(c, reportCatalogListResponseSchema, { items });
  });
}
