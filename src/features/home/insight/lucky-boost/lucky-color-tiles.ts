// The first match counts, so "dark blue" stands before "blue".
const LUCKY_COLOR_TILE_STYLES: { words: string[]; fill: string; edge?: string }[] = [
  { words: ['白色', 'white', 'putih', 'สีขาว', 'trắng'], fill: '#FFFFFF', edge: '#D5D9E0' },
  { words: ['银色', 'silver', 'perak', '灰色', 'gray', 'grey', 'kelabu'], fill: '#9A999A', edge: '#9A999A' },
  { words: ['金色', 'gold', 'emas', 'สีทอง', 'vàng kim', 'មាស'], fill: '#D4AF37' },
  { words: ['青色', 'cyan', 'hijau kebiruan'], fill: '#B8EF00' },
  {
    words: [
      '绿色',
      'green',
      'hijau',
      '橄榄绿',
      'olive green',
      'hijau zaitun',
      '深绿色',
      'dark green',
      'hijau gelap',
      'สีเขียว',
      'xanh lá',
      'បៃតង',
    ],
    fill: '#029D3D',
  },
  { words: ['黑色', 'black', 'hitam'], fill: '#0B0026' },
  { words: ['深蓝色', 'dark blue', 'biru gelap'], fill: '#163D8F' },
  {
    words: ['蓝色', 'blue', 'biru', '天蓝色', 'sky blue', 'biru langit', 'สีน้ำเงิน', 'xanh dương', 'ខៀវ'],
    fill: '#0064EF',
  },
  { words: ['深红色', 'dark red', 'merah gelap'], fill: '#9F0000' },
  {
    words: ['粉红色', '粉色', 'pink', 'merah jambu', 'merah muda', 'สีชมพู', 'hồng', 'ផ្កាឈូក'],
    fill: '#E84A8A',
  },
  { words: ['玫瑰红', 'rose red', 'merah mawar'], fill: '#C2185B' },
  { words: ['赤色', '红色', 'red', 'merah', 'สีแดง', 'đỏ', 'ក្រហម'], fill: '#9F0000' },
  { words: ['黄色', 'yellow', 'kuning', 'amber', 'สีเหลือง', 'vàng', 'លឿង'], fill: '#FFB700' },
  { words: ['橙色', 'orange', 'oren', 'oranye', 'jingga', 'สีส้ม', 'cam', 'ទឹកក្រូច'], fill: '#F28C28' },
  { words: ['棕色', 'brown', 'coklat'], fill: '#3E2A23' },
  { words: ['紫色', 'purple', 'ungu', 'สีม่วง', 'tím', 'ស្វាយ'], fill: '#8B5CF6' },
  // One letter in Khmer, which other names have too.
  { words: ['ស'], fill: '#FFFFFF', edge: '#D5D9E0' },
];

/**
 * Finds a tile's fill and border from a colour name in one of several languages. A row matches if
 * the name contains one of its words, so "Light Blue" still finds blue.
 */
export function resolveLuckyColorTileStyles(value: string) {
  // The words in the table are lower case, so a new one must be too or it can't match.
  const name = value.trim().toLowerCase();
  // Order settles names that fit several rows: "hijau kebiruan" contains both "hijau" and "biru",
  // but the cyan row comes first.
  const row = LUCKY_COLOR_TILE_STYLES.find(({ words }) => words.some((word) => name.includes(word)));
  // An empty or unknown name ends here, with a fallback colour and no border.
  if (!row) return { backgroundColor: '#FFD9A1', borderColor: '#FFA83E', borderWidth: 0 };
  // Only rows with an edge get a border: white is outlined in #D5D9E0 at width 1, while gold has
  // width 0.
  return { backgroundColor: row.fill, borderColor: row.edge ?? row.fill, borderWidth: row.edge ? 1 : 0 };
}
