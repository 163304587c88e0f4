import { articleListResponseSchema } from '@orlavo/shared-types/article';
import { reply } from '../contract';
import type { Sandbox } from '../domain';
import { mediaUrl } from '../media';

const ARTICLES = [
  {
    id: 'the-star',
    tag: 'tarot',
    readCount: 12_480,
    title: {
      en: 'The Star: hope after a storm',
      'zh-CN': '星星牌：风雨之后的希望',
      ms: 'Kad Bintang: harapan selepas ribut',
      id: 'Kartu Bintang: harapan setelah badai',
      th: 'ไพ่ดวงดาว ความหวังหลังพายุ',
      vi: 'Lá Ngôi Sao: hy vọng sau cơn bão',
      km: 'សន្លឹកផ្កាយ៖ ក្តីសង្ឃឹមក្រោយព្យុះ',
    },
  },
  {
    id: 'moon-dreams',
    tag: 'dreams',
    readCount: 3260,
    title: {
      en: 'Why we dream of the moon',
      'zh-CN': '我们为什么会梦见月亮',
      ms: 'Mengapa kita bermimpi tentang bulan',
      id: 'Mengapa kita memimpikan bulan',
      th: 'ทำไมเราจึงฝันถึงพระจันทร์',
      vi: 'Vì sao ta mơ thấy trăng',
      km: 'ហេតុអ្វីយើងយល់សប្តិឃើញព្រះច័ន្ទ',
    },
  },
  {
    id: 'sun-sign',
    tag: 'horoscope',
    readCount: 864,
    title: {
      en: 'You are more than your sun sign',
      'zh-CN': '你不只是你的太阳星座',
      ms: 'Anda lebih daripada zodiak matahari',
      id: 'Kamu lebih dari zodiak mataharimu',
      th: 'คุณเป็นมากกว่าราศีเกิด',
      vi: 'Bạn không chỉ là cung Mặt Trời',
      km: 'អ្នកមិនត្រឹមតែជារាសីកំណើតទេ',
    },
  },
];

export default function articleRoutes({ api }: Sandbox) {
  api.get('/articles', (c) =>
    reply(c, articleListResponseSchema, {
      items: ARTICLES.map((article) => ({
        ...article,
        url: `https://orlavo.example/articles/${article.id}`,
        coverImageUrl: mediaUrl(`articles/${article.id}.webp`),
        summary: null,
        displayStyle: 'compact' as const,
      })),
    }),
  );
}
