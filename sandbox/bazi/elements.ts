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

/** The day master is strong with half of the chart or more on its side, and is then helped by the other elements. */
export function weighMaster({ master }: Chart, shares: number[]) {
  const own = master.getElement().getIndex();
  const allies = [own, (own + ELEMENTS.length - 1) % ELEMENTS.length];
  const others = ELEMENTS.map((_, element) => element).filter((element) => !allies.includes(element));
  const support = allies.reduce((sum, element) => sum + (shares[element] ?? 0), 0);
  const isStrong = support >= 50;
  return {
    allies,
    others,
    isStrong,
    helpful: isStrong ? others : allies,
    harmful: isStrong ? allies : others,
  };
}
