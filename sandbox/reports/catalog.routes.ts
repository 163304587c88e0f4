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
    'zh-CN': ['年度爱情报告', '何时心动，如何相守。'],
    ms: ['Tahun cinta anda', 'Bila hati terbuka, dan apa yang mengeratkannya.'],
    id: ['Tahun cintamu', 'Kapan hati terbuka, dan apa yang menjaganya.'],
    th: ['ดวงความรักปีนี้', 'เมื่อไรใจจะเปิด และอะไรทำให้รักยืนยาว'],
    vi: ['Tình duyên năm nay', 'Khi nào tim rung động, điều gì giữ tình bền lâu.'],
    km: ['ស្នេហាឆ្នាំនេះ', 'ពេលណាបេះដូងបើក និងអ្វីដែលរក្សាស្នេហ៍។'],
  },
  {
    type: 'career_2026',
    coins: 68,
    unlocked: 9312,
    en: ['Your year at work', 'The months to push, and the months to prepare.'],
    'zh-CN': ['年度事业报告', '哪几个月宜进，哪几个月宜守。'],
    ms: ['Tahun kerjaya anda', 'Bulan untuk maju, dan bulan untuk bersedia.'],
    id: ['Tahun kariermu', 'Bulan untuk maju, dan bulan untuk bersiap.'],
    th: ['ดวงการงานปีนี้', 'เดือนไหนควรรุก เดือนไหนควรเตรียมตัว'],
    vi: ['Sự nghiệp năm nay', 'Tháng nào nên tiến, tháng nào nên chuẩn bị.'],
    km: ['ការងារឆ្នាំនេះ', 'ខែណាគួរឈានមុខ ខែណាគួរត្រៀមខ្លួន។'],
  },
  {
    type: 'wealth_2026',
    coins: 88,
    unlocked: 7650,
    en: ['Your year in money', 'Where it comes from, and where it slips away.'],
    'zh-CN': ['年度财富报告', '财从何来，又向何处去。'],
    ms: ['Tahun rezeki anda', 'Dari mana ia datang, dan ke mana ia pergi.'],
    id: ['Tahun rezekimu', 'Dari mana datangnya, dan ke mana perginya.'],
    th: ['ดวงการเงินปีนี้', 'เงินมาจากทางไหน และรั่วไหลไปทางใด'],
    vi: ['Tài lộc năm nay', 'Tiền đến từ đâu, và hao hụt ở đâu.'],
    km: ['ទ្រព្យឆ្នាំនេះ', 'លុយមកពីណា ហើយហូរទៅណា។'],
  },
  {
    type: 'soulmate_portrait',
    coins: 128,
    unlocked: 21406,
    en: ['Soulmate portrait', 'The face that your chart is waiting for.'],
    'zh-CN': ['正缘画像', '看看命盘里等你的那张脸。'],
    ms: ['Potret jodoh', 'Wajah yang dinantikan oleh carta anda.'],
    id: ['Potret belahan jiwa', 'Wajah yang dinanti bagan kelahiranmu.'],
    th: ['ภาพวาดเนื้อคู่', 'ใบหน้าที่ดวงชะตาของคุณรอคอย'],
    vi: ['Chân dung tri kỷ', 'Gương mặt mà lá số của bạn đang chờ.'],
    km: ['រូបគូព្រេង', 'មុខដែលជោគជតារបស់អ្នកកំពុងរង់ចាំ។'],
  },
];

export default function reportCatalog({ api }: Sandbox) {
  api.get('/reports/catalog', (c) => {
    const { locale } = readQuery(c, reportCatalogListQuerySchema);
    const items = REPORTS.map(({ type, coins, unlocked, ...texts }) => {
      const [title = '', summary = ''] = texts[locale];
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
