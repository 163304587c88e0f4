/*
 * Draws a game's prizes by weight and makes one of them certain after enough draws without it.
 * Each call of `prizePool` has its own shelf of counts, so two games don't share progress. The
 * functions it returns read the same count per person, and `draw` is the one that changes it.
 */
import { randomInt } from 'node:crypto';
import type { LiveSummonGiftSnapshot, LiveSummonPanelPrize } from '@orlavo/shared-types/live-summon';
import { liveGiftOf } from '../live-gifts/catalog';
import type { Person } from '../people/person';
import { type Store, shelf } from '../store';

interface PrizePool {
  /** In hundredths of a percent. The first is shown large. */
  weights: Record<string, number>;
  /** After so many draws without it, this prize comes for certain. */
  guarantee: { prizeId: string; label: string; threshold: number };
}

export function giftIn(giftId: string, language?: string): LiveSummonGiftSnapshot {
  const gift = liveGiftOf(giftId, language);
  if (!gift) throw new Error(`No gift is called ${giftId}`);
  const { nameKey: _nameKey, ...snapshot } = gift;
  return snapshot;
}

/** What a game in live rooms gives. */
export function prizePool({ weights, guarantee }: PrizePool) {
  const { prizeId: guaranteed, label, threshold } = guarantee;
  /** By person: draws since the guaranteed prize. */
  const progresses = shelf(() => new Map<string, number>());
  const progressOf = (store: Store, { id }: Person) => store.get(progresses).get(id) ?? 0;

  function pick(): string {
    // With weights of 7000, 2500 and 500, a roll of 8000 leaves 1000 after the first and -1500
    // after the second, so the second prize wins.
    let left = randomInt(10_000);
    for (const [prizeId, weight] of Object.entries(weights)) {
      left -= weight;
      if (left < 0) return prizeId;
    }
    // Reached when the weights add up to less than 10,000: the chance left over goes to the
    // guaranteed prize.
    return guaranteed;
  }

  return {
    prizesFor: (store: Store, person: Person, language?: string): LiveSummonPanelPrize[] =>
      Object.entries(weights).map(([prizeId, weight]) => ({
        prizeId,
        gift: giftIn(prizeId, language),
        probabilityBps: weight,
        pity: prizeId === guaranteed ? { label, progress: progressOf(store, person), threshold } : null,
      })),

    pityOf: (store: Store, person: Person) => [
      { prizeId: guaranteed, progress: progressOf(store, person), threshold },
    ],

    /** `choose` comes before chance. */
    draw(store: Store, person: Person, choose: () => string | undefined = () => undefined) {
      // This draw counts as well. With a threshold of 10 and nine draws behind them, the person
      // gets the guaranteed prize now, and `choose` isn't asked.
      const progress = progressOf(store, person) + 1;
      const isDue = progress >= threshold;
      const prizeId = isDue ? guaranteed : (choose() ?? pick());
      // The count starts again whenever the guaranteed prize comes, by luck or choice too.
      store.get(progresses).set(person.id, prizeId === guaranteed ? 0 : progress);
      return { prizeId, source: isDue ? ('pity' as const) : ('random' as const) };
    },
  };
}
