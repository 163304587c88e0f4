/*
 * Holds what the summon game offers: its identity, the prices, the gift that accompanies draws and
 * the weighted prizes, for the orders and the panel to share.
 */
import type { EnabledLiveSummonPanel } from '@orlavo/shared-types/live-summon';
import { giftIn, prizePool } from '../live-games/prize-pool';

export const CONFIG = { configId: 'star-wish', configVersion: 1, title: 'Star Wish' };

/**
 * Every tier comes to 20 coins a draw: 1000 / 50 = 20.
 */
export const TIERS: EnabledLiveSummonPanel['tiers'] = [
  { count: 1, priceCoins: 20 },
  { count: 10, priceCoins: 200 },
  { count: 50, priceCoins: 1000 },
];

/** Comes with every draw. */
export const arrowGiftIn = (language?: string) => giftIn('blossom', language);

/**
 * The weights add up to 10000, so 'moon' with 80 has 0.8% of the whole.
 */
export const wishes = prizePool({
  weights: { moon: 80, lotus: 420, kite: 150, lantern: 1350, 'paper-boat': 3200, tea: 4800 },
  guarantee: { prizeId: 'moon', label: 'Moon', threshold: 60 },
});
