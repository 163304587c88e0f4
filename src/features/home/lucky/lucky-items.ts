import { type LuckyNames, luckyFoodNames, luckyJewelryNames } from '@orlavo/shared-types/lucky-items';
import { buildSettings } from '@/core/build-settings';

/** "和" parts two items only after one, and never in 和田, the home of a jade. */
const SEPARATOR = /[,，、;；/／\n\r&＆]|\s+and\s+|和(?!田)|[及与與]/gi;

export function getFirstLuckyValue(text: string): string {
  let start = 0;
  for (const { index, 0: separator } of text.matchAll(SEPARATOR)) {
    const first = text.slice(start, index).trim();
    if (first) return first;
    if (!/[和及与與]/.test(separator)) start = index + separator.length;
  }
  return text.slice(start).trim();
}

export const normalizeName = (text: string) => text.trim().toLowerCase().replace(/\s+/g, ' ');

const picturesOf = (folder: string, names: LuckyNames): Record<string, string> =>
  Object.fromEntries(
    Object.keys(names).map((key) => [key, `${buildSettings.imageBaseUrl}/home/${folder}/${key}.webp`]),
  );

export const luckyFoodAssets = picturesOf('foods', luckyFoodNames);
export const luckyJewelryAssets = picturesOf('jewelry', luckyJewelryNames);

const buildImageLookup = (assets: Record<string, string>, aliases: LuckyNames) =>
  new Map(
    Object.entries(assets).flatMap(([key, url]) =>
      [key, key.replaceAll('-', ' '), ...(aliases[key] ?? [])].map(
        (name) => [normalizeName(name), url] as const,
      ),
    ),
  );

const luckyImageLookups = {
  food: buildImageLookup(luckyFoodAssets, luckyFoodNames),
  jewelry: buildImageLookup(luckyJewelryAssets, luckyJewelryNames),
};

/** The address of the picture of the text's first item. */
export const resolveLuckyImage = (kind: 'food' | 'jewelry', text: string): string | null =>
  luckyImageLookups[kind].get(normalizeName(getFirstLuckyValue(text))) ?? null;
