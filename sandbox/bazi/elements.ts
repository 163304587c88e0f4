import { type Chart, hiddenStemsOf } from './pillars';

export const ELEMENTS = ['木', '火', '土', '金', '水'];
const HIDDEN_WEIGHTS = [[10], [7, 3], [6, 3, 1]];

/** Each element's share in percent. The month's branch is the season, and counts twice. */
export function weighElements({ pillars }: Chart): number[] {
  const parts = pillars.flatMap((pillar, place) => [
    { stem: pillar.getHeavenStem(), weight: 10 },
    ...hiddenStemsOf(pillar).map((stem, index, all) => ({
      stem,
      weight: (HIDDEN_WEIGHTS[all.length - 1]?.[index] ?? 0) * (place === 1 ? 2 : 1),
    })),
  ]);
  const sum = (some: typeof parts) => some.reduce((total, { weight }) => total + weight, 0);
  return ELEMENTS.map((name) =>
    Math.round((100 * sum(parts.filter(({ stem }) => stem.getElement().getName() === name))) / sum(parts)),
  );
}

/** The elements that the chart has most and least of. */
export function extremesOf(shares: number[]) {
  return { most: shares.indexOf(Math.max(...shares)), least: shares.indexOf(Math.min(...shares)) };
}
