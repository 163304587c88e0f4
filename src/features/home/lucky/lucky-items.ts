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

const normalizeName = (text: string) => text.trim().toLowerCase().replace(/\s+/g, ' ');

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

export const luckyColorSwatches: Record<string, string[]> = {
  '#B39DDB': ['lavender', 'violet', 'lavender purple', '紫罗兰', '紫羅蘭', '薰衣草紫'],
  '#9575CD': ['purple', '紫', '紫色', 'ungu', 'สีม่วง', 'tím', 'ស្វាយ'],
  '#E57373': ['red', '红', '红色', '紅色', 'merah', 'สีแดง', 'đỏ', 'ក្រហម'],
  '#64B5F6': ['blue', '蓝', '蓝色', '藍色', 'biru', 'สีน้ำเงิน', 'xanh dương', 'ខៀវ'],
  '#81C784': ['green', '绿', '绿色', '綠色', 'hijau', 'สีเขียว', 'xanh lá', 'បៃតង'],
  '#FFF176': ['yellow', '黄', '黄色', '黃色', 'kuning', 'สีเหลือง', 'vàng', 'លឿង'],
  '#FFB74D': ['orange', '橙', '橙色', 'jingga', 'oren', 'oranye', 'สีส้ม', 'cam', 'ទឹកក្រូច'],
  '#F48FB1': ['pink', '粉色', '粉红色', '粉紅色', 'merah jambu', 'merah muda', 'สีชมพู', 'hồng', 'ផ្កាឈូក'],
  '#FFFFFF': ['white', '白', '白色', 'putih', 'สีขาว', 'trắng', 'ស'],
  '#424242': ['black', '黑', '黑色', 'hitam', 'สีดำ', 'đen', 'ខ្មៅ'],
  '#BDBDBD': ['gray', 'grey', '灰', '灰色'],
  '#A1887F': ['brown', '棕', '棕色', '褐色'],
  '#FFD54F': ['gold', 'golden', '金色', 'emas', 'สีทอง', 'vàng kim', 'មាស'],
  '#CFD8DC': ['silver', '银色', '銀色'],
  '#D7CCC8': ['beige', '米色'],
  '#4DB6AC': ['teal', '青色'],
};

const swatchesByName = new Map(
  Object.entries(luckyColorSwatches).flatMap(([swatch, names]) =>
    names.map((name) => [name, swatch] as const),
  ),
);

export const getLuckyColor = (text: string): string | null =>
  swatchesByName.get(normalizeName(getFirstLuckyValue(text))) ?? null;

const VIOLETS = ['#B39DDB', '#9575CD'];

/** From the top down. */
export function getSwatchGradient(swatch: string): string[] {
  if (VIOLETS.includes(swatch)) return ['#8144FF', '#A86CFF', '#BF83FF'];
  const channels = [1, 3, 5].map((at) => Number.parseInt(swatch.slice(at, at + 2), 16));
  const shade = (change: (channel: number) => number) =>
    `rgb(${channels.map((channel) => Math.round(change(channel))).join(',')})`;
  return [shade((channel) => channel * 0.84), swatch, shade((channel) => channel + (255 - channel) * 0.24)];
}
