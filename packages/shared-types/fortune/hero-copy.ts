/*
 * Turns a score into the code of a headline and back. The score picks the band, while a hash of
 * the request and the Beijing day picks one of three variants, so the same request keeps its
 * headline for a day. The schema's pattern is built from the band list, so a band added there is
 * accepted in codes too.
 */
import { z } from 'zod';

/** Bands of the 0 to 100 score. Each has three headlines for the home screen. */
export const fortuneScoreBandIdSchema = z.enum([
  'below60',
  'r60_65',
  'r66_70',
  'r71_75',
  'r76_80',
  'r81_85',
  'r86_90',
  'r91_95',
  'r96_100',
]);
export type FortuneScoreBandId = z.infer<typeof fortuneScoreBandIdSchema>;

export const fortuneHeroVariantSchema = z.union([z.literal(0), z.literal(1), z.literal(2)]);
export type FortuneHeroVariant = z.infer<typeof fortuneHeroVariantSchema>;

/** A band and the number of its headline, such as "r76_80.1". */
export const fortuneHeroCopyCodeSchema = z
  .string()
  .regex(
    new RegExp(`^(?:${fortuneScoreBandIdSchema.options.join('|')})\\.[012]$`),
    'heroCopyCode must be {bandId}.{0|1|2}',
  );

/**
 * Rounds first, so 59.5 counts as 60. Above that a band ends at each multiple of 5: 78 gives
 * ceil(18 / 5) = 4, which is r76_80. Exactly 60 gives 0 and is lifted to 1, and 101 gives 9, past
 * the list, so it falls back to the top band.
 */
export function resolveFortuneScoreBand(score: number): FortuneScoreBandId {
  const rounded = Math.round(score);
  if (rounded < 60) return 'below60';
  return fortuneScoreBandIdSchema.options[Math.max(1, Math.ceil((rounded - 60) / 5))] ?? 'r96_100';
}

/** 32-bit FNV-1a over the text's UTF-16 units. */
export function stableHash(text: string): number {
  let hash = 2166136261;
  for (let index = 0; index < text.length; index += 1)
    hash = Math.imul(hash ^ text.charCodeAt(index), 16777619);
  // Math.imul leaves a signed number; without this shift the remainder by 3 could be negative and
  // name no variant.
  return hash >>> 0;
}

/**
 * Eight hours. Added to the time before it is printed as UTC, they make 16:00 UTC on 7 April read
 * as 8 April.
 */
const BEIJING_OFFSET_MS = 28_800_000;

/** The server's day, such as "2026-04-08": fortunes turn with it, wherever their reader is. */
export const getBeijingDayKey = (date = new Date()): string =>
  new Date(date.getTime() + BEIJING_OFFSET_MS).toISOString().slice(0, 10);

export const pickFortuneHeroVariant = (requestHash: string, beijingDayKey: string) =>
  (stableHash(`${requestHash}|${beijingDayKey}`) % 3) as FortuneHeroVariant;

export const buildFortuneHeroCopyCode = (bandId: FortuneScoreBandId, variant: FortuneHeroVariant) =>
  `${bandId}.${variant}`;

/**
 * Throws on a malformed code. The split is unambiguous because no band id contains a dot:
 * 'r76_80.1' gives r76_80 and the number 1.
 */
export function parseFortuneHeroCopyCode(code: string) {
  const [bandId, variant] = fortuneHeroCopyCodeSchema.parse(code).split('.');
  return { bandId: fortuneScoreBandIdSchema.parse(bandId), variant: Number(variant) };
}

export function resolveFortuneHeroCopyCode(fortune: {
  overallScore: number;
  requestHash: string;
  beijingDayKey?: string;
}) {
  const { overallScore, requestHash, beijingDayKey = getBeijingDayKey() } = fortune;
  return buildFortuneHeroCopyCode(
    resolveFortuneScoreBand(overallScore),
    pickFortuneHeroVariant(requestHash, beijingDayKey),
  );
}
