import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { ARIF, MEI, PLOY } from '../people/friends';
import type { Person } from '../people/person';
import { LIN } from '../people/seed';

/** What Lin and her friends have written: who with, how many hours ago, and the lines. */
export const PAST: [Person, number, [Person, string][]][] = [
  [
    MEI,
    2,
    [
      [MEI, 'I drew The Star this morning. Third time this week!'],
      [LIN, 'Then stop asking and send that application 😄'],
      [MEI, 'Fine, fine. Tea on Saturday if I do?'],
    ],
  ],
  [
    ARIF,
    27,
    [
      [LIN, 'Did you ask Master Chen about the shop?'],
      [ARIF, 'I did. He says to open after the new moon, and to face east.'],
    ],
  ],
  [PLOY, 220, [[PLOY, 'My lucky colour is orange today and I own nothing orange. Help 🍊']]],
];

/** What a friend answers, in turn, by the letters that she is written to in. */
export const ANSWERS: Partial<Record<TranslationLanguage, string[]>> & { en: string[] } = {
  en: [
    'I was just thinking of you! How is your day going?',
    'That sounds just like your chart.',
    'Tell me everything when we meet ✨',
  ],
  'zh-CN': ['正想着你呢！今天过得怎么样？', '这也太像你的命盘了。', '见面再好好跟我说说 ✨'],
  th: ['กำลังคิดถึงอยู่พอดีเลย วันนี้เป็นยังไงบ้าง', 'ตรงกับดวงของเธอเลยนะ', 'เจอกันแล้วเล่าให้ฟังด้วยนะ ✨'],
  vi: [
    'Mình vừa nghĩ đến bạn! Hôm nay thế nào?',
    'Nghe đúng y như lá số của bạn.',
    'Gặp nhau rồi kể mình nghe hết nhé ✨',
  ],
  km: ['កំពុងនឹកដល់ល្មម! ថ្ងៃនេះយ៉ាងម៉េចដែរ?', 'ត្រូវនឹងរាសីរបស់ឯងមែន។', 'ពេលជួបគ្នា ប្រាប់ខ្ញុំឱ្យអស់ណា ✨'],
};

/** What friends write to Lin by themselves, each once. */
export const NEWS: [Person, string][] = [
  [MEI, 'I sent it!! Now you owe me that tea.'],
  [ARIF, 'The sign for the shop came today. Come and see it?'],
];
