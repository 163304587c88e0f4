/*
 * Maps stems, branches and element words to the five elements and their colors. One table holds
 * the tokens of each element by kind, and two lookups read it: one finds a token inside a longer
 * text, the other wants the whole term. The color helpers build on the first and differ in which
 * kinds they try, in what order, and in their default color.
 */
import { normalizeAlias } from './lookup';

const element = (name: string, color: string, stems: string, branches: string, words: string) => ({
  name,
  color,
  stems: stems.split(' '),
  branches: branches.split(' '),
  words: [name, ...words.split(' ')],
});

/**
 * Order matters, since the first match wins: "jia" contains "ji" of 土, but 木 is tested earlier.
 */
export const ELEMENTS = [
  element('木', '#2F9C77', '甲 乙 jia yi', '寅 卯 yin mao', 'wood kayu mộc ไม้ ឈើ'),
  element('火', '#F0463D', '丙 丁 bing ding', '巳 午 si wu', 'fire api hỏa ไฟ ភ្លើង'),
  element('土', '#997A55', '戊 己 wu ji', '辰 戌 丑 未 chen xu chou wei', 'earth tanah thổ ดิน ដី'),
  element('金', '#FF9F27', '庚 辛 geng xin', '申 酉 shen you', 'metal gold logam kim ทอง លោហៈ'),
  element('水', '#237FDB', '壬 癸 ren gui', '子 亥 zi hai', 'water air thủy น้ำ ទឹក'),
];

export const HEADING_INK = '#272333';
export const LABEL_INK = '#303030';
export const VALUE_INK = '#4D4266';

type Kind = 'stems' | 'branches' | 'words';

export const elementWithin = (text: string, kind: Kind) =>
  ELEMENTS.find((one) => one[kind].some((token) => normalizeAlias(text).includes(token)));

/**
 * The kind decides ambiguous spellings: "wu" is 土 among the stems and 火 among the branches.
 */
export const elementOfTerm = (term: string, kind: Kind) =>
  ELEMENTS.find((one) => one[kind].includes(term.trim().toLowerCase()));

export const stemColor = (text: string) => elementWithin(text, 'stems')?.color ?? HEADING_INK;
export const branchColor = (text: string) => elementWithin(text, 'branches')?.color ?? HEADING_INK;
/**
 * Stems come before words here, the reverse of colorForElementToken. A text holding both 甲 and 火
 * takes the color of 木 here and of 火 there.
 */
const elementLikeColor = (text: string) =>
  (elementWithin(text, 'stems') ?? elementWithin(text, 'branches') ?? elementWithin(text, 'words'))?.color ??
  VALUE_INK;

export const colorForElementToken = (tag: string) =>
  (elementWithin(tag, 'words') ?? elementWithin(tag, 'stems') ?? elementWithin(tag, 'branches'))?.color ??
  '#6E57C8';

/**
 * All entries can be called with the text, so callers need no special case for the default tone,
 * which ignores it.
 */
export const TONE_COLORS = {
  default: () => VALUE_INK,
  stem: stemColor,
  branch: branchColor,
  element: elementLikeColor,
};
export type Tone = keyof typeof TONE_COLORS;
