import { giftIn, prizePool } from '../live-games/prize-pool';
import { shelf } from '../store';

/** What an egg gives is worth about what it costs. */
export const eggs = prizePool({
  weights: { moon: 20, kite: 80, lotus: 400, lantern: 1500, 'paper-boat': 3400, tea: 4600 },
  guarantee: { prizeId: 'lotus', label: 'Lotus', threshold: 30 },
});

/** Comes with every egg. */
export const fixedGiftIn = (language?: string) => giftIn('blossom', language);

export const luckyEgg = shelf(() => ({
  isOn: true,
  version: 1,
  singlePriceCoins: 20,
  /** What the next eggs hold, before chance decides again. */
  nextPrizes: [] as string[],
}));

const RULES = {
  en: [
    '1. Every egg is opened at once and can’t be given back.',
    '2. The chances of all prizes are listed above.',
    '3. Gifts can’t be exchanged for coins or money.',
    'Play for fun, and only with coins that you can spare.',
  ],
  zh: [
    '1. 彩蛋砸开后不可退回。',
    '2. 各礼物的中奖概率见上方奖池。',
    '3. 礼物不可兑换 Orlavo币或现金。',
    '请理性参与，量力而行。',
  ],
};

export const rulesIn = (language?: string) => RULES[language?.startsWith('zh') ? 'zh' : 'en'].join('\n');
