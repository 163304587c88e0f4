/**
 * Chooses faces and line heights by the script of a text. A text with Thai letters gets the Thai
 * face nearest to the wanted weight, a chart kind gets Poppins, and for other texts the answer is
 * `undefined`, which leaves the caller's face as it is. Face and weight are first reduced to one
 * of four names, which are the keys of both face tables.
 */
export const FONT_FAMILY = {
  montserratBold: 'Montserrat_700Bold',
  poppinsLight: 'Poppins_300Light',
  poppinsRegular: 'Poppins_400Regular',
  poppinsMedium: 'Poppins_500Medium',
  poppinsSemiBold: 'Poppins_600SemiBold',
  poppinsBold: 'Poppins_700Bold',
  poppinsBoldItalic: 'Poppins_700Bold_Italic',
  ibmPlexSansThaiRegular: 'IBMPlexSansThai_400Regular',
  ibmPlexSansThaiMedium: 'IBMPlexSansThai_500Medium',
  ibmPlexSansThaiSemiBold: 'IBMPlexSansThai_600SemiBold',
  ibmPlexSansThaiBold: 'IBMPlexSansThai_700Bold',
  scoreDisplay: 'Oswald_700Bold',
  astrologySymbols: 'NotoSansSymbols2_400Regular',
} as const;

export const homeFontStyles = {
  titleBold: { fontFamily: FONT_FAMILY.poppinsBold },
  titleMedium: { fontFamily: FONT_FAMILY.poppinsMedium },
  bodyRegular: { fontFamily: FONT_FAMILY.poppinsRegular },
  bodyMedium: { fontFamily: FONT_FAMILY.poppinsMedium },
  scoreDisplay: { fontFamily: FONT_FAMILY.scoreDisplay },
} as const;

export type FontWeightName = 'regular' | 'medium' | 'semiBold' | 'bold';

const POPPINS: Record<FontWeightName, string> = {
  regular: FONT_FAMILY.poppinsRegular,
  medium: FONT_FAMILY.poppinsMedium,
  semiBold: FONT_FAMILY.poppinsSemiBold,
  bold: FONT_FAMILY.poppinsBold,
};

const THAI: Record<FontWeightName, string> = {
  regular: FONT_FAMILY.ibmPlexSansThaiRegular,
  medium: FONT_FAMILY.ibmPlexSansThaiMedium,
  semiBold: FONT_FAMILY.ibmPlexSansThaiSemiBold,
  bold: FONT_FAMILY.ibmPlexSansThaiBold,
};

// Chart kinds keep their English names in every language, and the brand face with them.
const CHART_KINDS = new Set([
  'Natal',
  'Synastry',
  'Composite',
  'Transit',
  'Progressed',
  'Solar Arc',
  'Solar Return',
  'Lunar Return',
]);

/**
 * Neither pattern has the `g` flag, so `test` keeps no position between calls and the shared
 * objects can be reused.
 */
const THAI_SCRIPT = /[\u0E00-\u0E7F]/;
/**
 * Accented letters that other Latin alphabets share, such as "é", do not count by themselves.
 */
const VIETNAMESE_LETTERS = /[ĂăÂâĐđÊêÔôƠơƯư\u1EA0-\u1EF9]/;

type FontWeight = string | number | undefined;

export const containsThaiScript = (text: string): boolean => THAI_SCRIPT.test(text);

export const containsVietnameseScript = (text: string): boolean => VIETNAMESE_LETTERS.test(text);

export const isEnglishAstrologyTerm = (text: string): boolean => CHART_KINDS.has(text.trim());

/**
 * The default covers a missing weight, and the fallback a name that is not in the table at run
 * time.
 */
export const getPoppinsFontFamily = (weight: FontWeightName = 'regular'): string =>
  POPPINS[weight] ?? POPPINS.regular;

export const getThaiFontFamily = (weight: FontWeightName = 'regular'): string => THAI[weight] ?? THAI.regular;

export function inferFontWeightName(fontFamily?: string, fontWeight?: FontWeight): FontWeightName {
  const face = fontFamily ?? '';
  const weight = String(fontWeight ?? '');
  // This test must come before the one for bold, because "SemiBold" also contains "Bold".
  if (/600|SemiBold/.test(face) || weight === '600') return 'semiBold';
  if (/700|Bold/.test(face) || weight === '700' || weight === 'bold') return 'bold';
  if (/500|Medium/.test(face) || weight === '500') return 'medium';
  return 'regular';
}

export function getScriptAwareFontFamily(
  text: string,
  fontFamily?: string,
  fontWeight?: FontWeight,
): string | undefined {
  // Thai is tested first, so a text that mixes scripts gets the Thai face.
  if (containsThaiScript(text)) return getThaiFontFamily(inferFontWeightName(fontFamily, fontWeight));
  if (isEnglishAstrologyTerm(text)) return getPoppinsFontFamily(inferFontWeightName(fontFamily, fontWeight));
  return undefined;
}

/** Letters that carry two marks need more room between lines than Latin text. */
export function getVietnameseLineHeight(
  text: string,
  fontSize?: number,
  lineHeight?: number,
): number | undefined {
  if (!fontSize || !containsVietnameseScript(text) || isEnglishAstrologyTerm(text)) return undefined;
  // Small text gets the larger factor: size 16 gives 24, size 20 gives 25.
  const target = Math.ceil(fontSize * (fontSize >= 18 ? 1.25 : 1.5));
  // A line height that is already large enough stays, which `undefined` tells the caller.
  return lineHeight !== undefined && lineHeight >= target ? undefined : target;
}
