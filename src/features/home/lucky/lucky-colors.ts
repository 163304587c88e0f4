/*
 * Maps the colour names that the server sends to the colours drawn on the home and in the day's
 * details. Both read one table but match differently: the home needs the exact normalized name of
 * the first value, while the details accept a name anywhere in the text. The home can then turn
 * its swatch into a gradient, and the details get a complete tile style, with a fallback for
 * unknown names.
 */
import { getFirstLuckyValue, normalizeName } from './lucky-items';

interface LuckyColor {
  names: string[];
  /** On the home. */
  swatch?: string;
  /** In the day's details, with an edge where it is as light as the page. */
  fill: string;
  /**
   * Its presence also switches the border on, with a width of 1.
   */
  edge?: string;
}

/**
 * The colours that the server names, in all languages. The details take the first row with a name that a text contains,
 * so "dark blue" stands before "blue". A row without a swatch shows a palette on the home.
 */
const luckyColorSwatches: LuckyColor[] = [
  {
    names: ['white', '白', '白色', 'putih', 'สีขาว', 'trắng'],
    swatch: '#FFFFFF',
    fill: '#FFFFFF',
    edge: '#D5D9E0',
  },
  { names: ['silver', '银色', '銀色', 'perak'], swatch: '#CFD8DC', fill: '#9A999A', edge: '#9A999A' },
  { names: ['gray', 'grey', '灰', '灰色', 'kelabu'], swatch: '#BDBDBD', fill: '#9A999A', edge: '#9A999A' },
  {
    names: ['gold', 'golden', '金色', 'emas', 'สีทอง', 'vàng kim', 'មាស'],
    swatch: '#FFD54F',
    fill: '#D4AF37',
  },
  { names: ['teal', 'cyan', '青色', 'hijau kebiruan'], swatch: '#4DB6AC', fill: '#B8EF00' },
  {
    names: ['green', '绿', '绿色', '綠色', 'hijau', 'สีเขียว', 'xanh lá', 'បៃតង'],
    swatch: '#81C784',
    fill: '#029D3D',
  },
  { names: ['black', '黑', '黑色', 'hitam', 'สีดำ', 'đen', 'ខ្មៅ'], swatch: '#424242', fill: '#0B0026' },
  { names: ['dark blue', '深蓝色', 'biru gelap'], fill: '#163D8F' },
  {
    names: ['blue', '蓝', '蓝色', '藍色', 'biru', 'สีน้ำเงิน', 'xanh dương', 'ខៀវ'],
    swatch: '#64B5F6',
    fill: '#0064EF',
  },
  { names: ['dark red', '深红色', 'merah gelap'], fill: '#9F0000' },
  {
    names: ['pink', '粉色', '粉红色', '粉紅色', 'merah jambu', 'merah muda', 'สีชมพู', 'hồng', 'ផ្កាឈូក'],
    swatch: '#F48FB1',
    fill: '#E84A8A',
  },
  { names: ['rose red', '玫瑰红', 'merah mawar'], fill: '#C2185B' },
  {
    names: ['red', '红', '红色', '紅色', '赤色', 'merah', 'สีแดง', 'đỏ', 'ក្រហម'],
    swatch: '#E57373',
    fill: '#9F0000',
  },
  {
    names: ['yellow', 'amber', '黄', '黄色', '黃色', 'kuning', 'สีเหลือง', 'vàng', 'លឿង'],
    swatch: '#FFF176',
    fill: '#FFB700',
  },
  {
    names: ['orange', '橙', '橙色', 'jingga', 'oren', 'oranye', 'สีส้ม', 'cam', 'ទឹកក្រូច'],
    swatch: '#FFB74D',
    fill: '#F28C28',
  },
  { names: ['brown', '棕', '棕色', '褐色', 'coklat'], swatch: '#A1887F', fill: '#3E2A23' },
  {
    names: ['lavender', 'violet', 'lavender purple', '紫罗兰', '紫羅蘭', '薰衣草紫'],
    swatch: '#B39DDB',
    fill: '#8B5CF6',
  },
  { names: ['purple', '紫', '紫色', 'ungu', 'สีม่วง', 'tím', 'ស្វាយ'], swatch: '#9575CD', fill: '#8B5CF6' },
  { names: ['beige', '米色'], swatch: '#D7CCC8', fill: '#FFD9A1' },
  // One letter in Khmer, which other names have too.
  { names: ['ស'], swatch: '#FFFFFF', fill: '#FFFFFF', edge: '#D5D9E0' },
];

/**
 * Null covers both an unknown name and a row without a swatch, such as "dark blue".
 */
export function getLuckyColor(text: string): string | null {
  const name = normalizeName(getFirstLuckyValue(text));
  return luckyColorSwatches.find(({ names }) => names.includes(name))?.swatch ?? null;
}

/**
 * These must equal the swatches of the lavender and purple rows, letter case included, to get
 * their own gradient.
 */
const VIOLETS = ['#B39DDB', '#9575CD'];

/** From the top down. */
export function getSwatchGradient(swatch: string): string[] {
  if (VIOLETS.includes(swatch)) return ['#8144FF', '#A86CFF', '#BF83FF'];
  // Expects the form #RRGGBB; a short form such as #FFF would leave a channel as NaN.
  const channels = [1, 3, 5].map((at) => Number.parseInt(swatch.slice(at, at + 2), 16));
  const shade = (change: (channel: number) => number) =>
    `rgb(${channels.map((channel) => Math.round(change(channel))).join(',')})`;
  // Darkens the top by 16 percent and moves the bottom 24 percent of the way to white. #64B5F6 is
  // 100, 181, 246, which gives rgb(84,152,207) above and rgb(137,199,248) below.
  return [shade((channel) => channel * 0.84), swatch, shade((channel) => channel + (255 - channel) * 0.24)];
}

export function resolveLuckyColorTileStyles(value: string) {
  const name = value.trim().toLowerCase();
  // The value is in lower case by now, so Latin names in the table must be too. Order decides
  // between overlapping names: "merah muda" reaches pink before the "merah" of red, and "vàng kim"
  // reaches gold before the "vàng" of yellow. An empty value contains no name and gets the
  // fallback.
  const color = luckyColorSwatches.find(({ names }) => names.some((one) => name.includes(one)));
  if (!color) return { backgroundColor: '#FFD9A1', borderColor: '#FFA83E', borderWidth: 0 };
  const { fill, edge } = color;
  // Without an edge the border takes the fill colour and a width of 0, so the result has the same
  // fields in each case.
  return { backgroundColor: fill, borderColor: edge ?? fill, borderWidth: edge ? 1 : 0 };
}
