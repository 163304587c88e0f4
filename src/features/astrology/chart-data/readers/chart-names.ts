/*
 * Recognises planets, aspects, signs and other points in the many spellings an answer may use.
 * Each alias table is turned into a lookup by bySpelling, which normalises the listed spellings
 * and the text asked for in the same way. The readers of names at the end try several fields of an
 * entry and pass what they find through these lookups.
 */
import type { ChartAspectType } from '../models';
import { readStringCandidate } from './provider-value';

export const CHART_PLANET_ALIASES = {
  Sun: ['sun', '太阳', '太陽'],
  Moon: ['moon', '月亮'],
  Mercury: ['mercury', '水星'],
  Venus: ['venus', '金星'],
  Mars: ['mars', '火星'],
  Jupiter: ['jupiter', '木星'],
  Saturn: ['saturn', '土星'],
  Uranus: ['uranus', '天王星'],
  Neptune: ['neptune', '海王星'],
  Pluto: ['pluto', '冥王星'],
};

export const CHART_ASPECT_ALIASES: Record<ChartAspectType, string[]> = {
  conjunction: ['conjunction', 'conjunct', '合相'],
  sextile: ['sextile', '六合', '六分相'],
  square: ['square', '刑相', '刑', '四分相'],
  trine: ['trine', '拱相', '三合', '三分相'],
  opposition: ['opposition', 'oppose', '冲相', '沖相', '对冲', '對沖'],
  semisextile: ['semisextile', 'semi-sextile', '半六合', '半六分相', '十二分相'],
  quincunx: ['quincunx', 'inconjunct', '梅花相', '梅花相位'],
};

/**
 * The position is the result: getZodiacSignIndex gives 0 for 'aries' and 11 for 'pisces', so the
 * order must stay.
 */
export const CHART_SIGN_ALIASES = [
  ['aries', '白羊', '白羊座', '牡羊', '牡羊座'],
  ['taurus', '金牛', '金牛座'],
  ['gemini', '双子', '雙子', '双子座', '雙子座'],
  ['cancer', '巨蟹', '巨蟹座'],
  ['leo', '狮子', '獅子', '狮子座', '獅子座'],
  ['virgo', '处女', '處女', '处女座', '處女座'],
  ['libra', '天秤', '天秤座'],
  ['scorpio', '天蝎', '天蠍', '天蝎座', '天蠍座'],
  ['sagittarius', '射手', '射手座', '人马', '人馬'],
  ['capricorn', '摩羯', '摩羯座', '山羊', '山羊座'],
  ['aquarius', '水瓶', '水瓶座', '宝瓶', '寶瓶'],
  ['pisces', '双鱼', '雙魚', '双鱼座', '雙魚座'],
];

const SYMBOLS = new Map(
  Object.entries({
    Sun: '☉',
    Moon: '☽',
    Mercury: '☿',
    Venus: '♀',
    Mars: '♂',
    Jupiter: '♃',
    Saturn: '♄',
    Uranus: '♅',
    Neptune: '♆',
    Pluto: '♇',
  }),
);

/**
 * The keys are the symbols to be shown, and the lists are the spellings that lead to them.
 */
const POINT_SYMBOL_ALIASES = {
  Asc: ['ascendant', 'asc'],
  Dsc: ['descendant', 'desc', 'dsc'],
  MC: ['midheaven', 'mediumcoeli', 'mc'],
  IC: ['imumcoeli', 'ic'],
  Vx: ['vertex'],
  '⚷': ['chiron'],
  '⚳': ['ceres'],
  '⚴': ['pallas'],
  '⚵': ['juno'],
  '⚶': ['vesta'],
  '⊗': ['partoffortune', 'fortune'],
  '☊': ['truenode', 'meannode', 'northnode'],
  '☋': ['southnode'],
  '⚸': ['meanlilith', 'lilith'],
  Ψ: ['psyche'],
  E: ['eros', 'eris'],
  H: ['haumea'],
  M: ['makemake'],
};

/**
 * Drops case, spaces, underscores and hyphens, so 'Semi-Sextile' and 'semi_sextile' both become
 * 'semisextile'.
 */
export const normalizeName = (text: string): string => text.toLowerCase().replace(/[\s_-]/g, '');

function bySpelling<Id>(aliases: Iterable<[Id, string[]]>) {
  // Built once for each table. A spelling listed under two ids would go to the later one.
  const ids = new Map(
    [...aliases].flatMap(([id, spellings]) => spellings.map((one) => [normalizeName(one), id] as const)),
  );
  // An undefined or unknown text gives undefined. Callers must test for that and not for
  // falsiness, since 0 is a valid sign index.
  return (text: string | undefined) => ids.get(normalizeName(text ?? ''));
}

export const normalizePlanetName = bySpelling(Object.entries(CHART_PLANET_ALIASES));
export const normalizeNatalChartAspectType = bySpelling(
  Object.entries(CHART_ASPECT_ALIASES) as [ChartAspectType, string[]][],
);
export const getZodiacSignIndex = bySpelling(CHART_SIGN_ALIASES.entries());
const getPointSymbol = bySpelling(Object.entries(POINT_SYMBOL_ALIASES));

/**
 * The name must be the exact key, such as 'Sun', to find a planet's symbol. Other points are
 * looked up by id first and then by name, in any listed spelling.
 */
export const getPlanetSymbol = (id: string, name: string): string | undefined =>
  SYMBOLS.get(name) ?? getPointSymbol(id) ?? getPointSymbol(name);

/**
 * The order is the priority: the first field that is present is used, English before Chinese.
 */
const NAME_KEYS = [
  'planet_english',
  'planetEnglish',
  'planet_chinese',
  'planetChinese',
  'planet_name',
  'planetName',
  'name',
];
const CODE_KEYS = ['code_name', 'codeName'];

export const readPlanetName = (entry: unknown) => readStringCandidate(entry, NAME_KEYS);

/** The ten planets go by their English names, everything else by the provider's spelling. */
export const readPlanetDisplayName = (entry: unknown) =>
  normalizePlanetName(readPlanetName(entry)) ?? readStringCandidate(entry, [...NAME_KEYS, ...CODE_KEYS]);

/**
 * A code outranks a name, but a known planet in either outranks a free spelling. With the code
 * 'North_Node' and no known planet the id is 'northnode'; with neither field it is undefined.
 */
export function readNatalChartObjectId(entry: unknown): string | undefined {
  const name = readPlanetName(entry);
  const code = readStringCandidate(entry, CODE_KEYS);
  const spelling = code ?? name;
  return normalizePlanetName(code) ?? normalizePlanetName(name) ?? (spelling && normalizeName(spelling));
}
