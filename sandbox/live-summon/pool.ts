import type {
  EnabledLiveSummonPanel,
  LiveSummonGiftSnapshot,
  LiveSummonPanelPrize,
} from '@orlavo/shared-types/live-summon';
import { liveGiftOf } from '../live-gifts/catalog';

export const CONFIG = { configId: 'star-wish', configVersion: 1, title: 'Star Wish' };

/** Comes with every draw. */
const ARROW_GIFT = 'blossom';

/** The first is shown large. The weights are hundredths of a percent. */
const PRIZES = [
  { giftId: 'moon', weight: 80 },
  { giftId: 'lotus', weight: 420 },
  { giftId: 'kite', weight: 150 },
  { giftId: 'lantern', weight: 1350 },
  { giftId: 'paper-boat', weight: 3200 },
  { giftId: 'tea', weight: 4800 },
];

export const TIERS: EnabledLiveSummonPanel['tiers'] = [
  { count: 1, priceCoins: 20 },
  { count: 10, priceCoins: 200 },
  { count: 50, priceCoins: 1000 },
];

/** After so many draws without it, this prize comes for certain. */
export const GUARANTEE = { prizeId: 'moon', label: 'Moon', threshold: 60 };

function snapshotOf(giftId: string, language?: string): LiveSummonGiftSnapshot {
  const gift = liveGiftOf(giftId, language);
  if (!gift) throw new Error(`No gift is called ${giftId}`);
  const { nameKey: _nameKey, ...snapshot } = gift;
  return snapshot;
}

export const arrowGiftIn = (language?: string) => snapshotOf(ARROW_GIFT, language);

export const prizesIn = (progress: number, language?: string): LiveSummonPanelPrize[] =>
  PRIZES.map(({ giftId, weight }) => ({
    prizeId: giftId,
    gift: snapshotOf(giftId, language),
    probabilityBps: weight,
    pity:
      giftId === GUARANTEE.prizeId
        ? { label: GUARANTEE.label, progress, threshold: GUARANTEE.threshold }
        : null,
  }));

/** `roll` is one of 10000. */
export function drawPrize(roll: number): string {
  let left = roll;
  const prize = PRIZES.find(({ weight }) => {
    left -= weight;
    return left < 0;
  });
  return prize?.giftId ?? GUARANTEE.prizeId;
}
