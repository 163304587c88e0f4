/*
 * Compares two charts section by section. Each section picks the same sign from both, bondOf names
 * their relation, and that bond decides both the score and the sentence. matchSide separately
 * lists one person's pillars for display, in the order year, month, day, hour.
 */
import type { BaziLang } from '@orlavo/shared-types/bazi';
import type { EarthBranch, HeavenStem } from 'tyme4ts';
import { fill } from '../talk/characters/describe';
import { type Bond, MATCH_WORDS, type MatchWords } from './match-words';
import { type Chart, readPillars } from './pillars';

const BONDS = {
  joined: { share: 1, name: '相合' },
  feeding: { share: 0.8, name: '相生' },
  alike: { share: 0.6, name: '比和' },
  checking: { share: 0.4, name: '相克' },
};

/**
 * Both signs must be of one kind, two stems or two branches, which holds because a section applies
 * the same pick to both charts.
 */
function bondOf(one: HeavenStem | EarthBranch, other: HeavenStem | EarthBranch): Bond {
  // Has to come first: 甲 and 己 combine, yet as 木 and 土 they lie 2 apart and would otherwise count
  // as checking.
  if (one.getCombine().getName() === other.getName()) return 'joined';
  const distance = Math.abs(one.getElement().getIndex() - other.getElement().getIndex());
  if (distance === 0) return 'alike';
  // The elements form a ring, so 水 (4) feeding 木 (0) shows as 4 rather than 1. What remains, 2 or
  // 3, is checking.
  return distance === 1 || distance === 4 ? 'feeding' : 'checking';
}

export function matchSide(chart: Chart, name: string) {
  const pillars = readPillars(chart);
  return {
    name,
    bazi: pillars.map(({ stem, branch }) => stem + branch),
    tg_cg_god: pillars.map(({ god }) => god),
    dz_cg: pillars.map(({ hidden }) => hidden.join('|')),
    dz_cg_god: pillars.map(({ hiddenGods }) => hiddenGods.join('|')),
    day_cs: pillars.map(({ phase }) => phase),
    na_yin: pillars.map(({ sound }) => sound),
  };
}

type Pick = (eight: Chart['eight']) => HeavenStem | EarthBranch;

/**
 * The maxima add up to 100. As shares run from 0.4 to 1, the six scores together lie between 40
 * and 100.
 */
const SECTIONS: [key: keyof MatchWords['advice'], place: string, maximum: number, pick: Pick][] = [
  ['rigan', '日干', 20, (eight) => eight.getDay().getHeavenStem()],
  ['tiangan', '年干', 20, (eight) => eight.getYear().getHeavenStem()],
  ['yueling', '月令', 20, (eight) => eight.getMonth().getEarthBranch()],
  ['jiankang', '日支', 10, (eight) => eight.getDay().getEarthBranch()],
  ['nianqitongzhi', '年支', 20, (eight) => eight.getYear().getEarthBranch()],
  ['minggong', '命宫', 10, (eight) => eight.getOwnSign().getEarthBranch()],
];

export function matchSections(first: Chart, second: Chart, lang: BaziLang) {
  const { fact = '', bonds, advice } = MATCH_WORDS[lang];
  return Object.fromEntries(
    SECTIONS.map(([key, place, maximum, pick]) => {
      const [one, other] = [pick(first.eight), pick(second.eight)];
      const bond = bondOf(one, other);
      const { share, name } = BONDS[bond];
      const told = fill(fact, { place, one: one.getName(), other: other.getName(), bond: name });
      return [
        key,
        {
          score: share * maximum,
          description: told || bonds[bond],
          detail_description: `${told}${bonds[bond]}\n${advice[key]}`,
        },
      ];
    }),
  );
}
