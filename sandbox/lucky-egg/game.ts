import type { LiveSummonGiftSnapshot } from '@orlavo/shared-types/live-summon';
import type { LuckyEggPanelPrize } from '@orlavo/shared-types/lucky-egg';
import { liveGiftOf } from '../live-gifts/catalog';
import { shelf } from '../store';

/** The weights are hundredths of a percent. What an egg gives is worth about what it costs. */
const PRIZES = [
  { giftId: 'moon', weight: 20 },
  { giftId: 'kite', weight: 80 },
  { giftId: 'lotus', weight: 400 },
  { giftId: 'lantern', weight: 1500 },
  { giftId: 'paper-boat', weight: 3400 },
  { giftId: 'tea', weight: 4600 },
];

/** After so many eggs without it, this prize comes for certain. */
export const GUARANTEE = { prizeId: 'lotus', label: 'Lotus', threshold: 30 };

/** Comes with every egg. */
const FIXED_GIFT = 'blossom';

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

export function giftIn(giftId: string, language?: string): LiveSummonGiftSnapshot {
  const gift = liveGiftOf(giftId, language);
  if (!gift) throw new Error(`No gift is called ${giftId}`);
  const { nameKey: _nameKey, ...snapshot } = gift;
  return snapshot;
}

export const fixedGiftIn = (language?: string) => giftIn(FIXED_GIFT, language);

export const prizesIn = (progress: number, language?: string): LuckyEggPanelPrize[] =>
  PRIZES.map(({ giftId, weight }) => ({
    prizeId: giftId,
    gift: giftIn(giftId, language),
    probabilityBps: weight,
    pity:
      giftId === GUARANTEE.prizeId
        ? { label: GUARANTEE.label, progress, threshold: GUARANTEE.threshold }
        : null,
  }));

/** `roll` is one of 10000. */
export function prizeFor(roll: number): string {
  let left = roll;
  const prize = PRIZES.find(({ weight }) => {
    left -= weight;
    return left < 0;
  });
  return prize?.giftId ?? GUARANTEE.prizeId;
}
