// Writes the font of the chart labels. No published face has all of their symbols, and a phone would draw a missing
// Venus or Mars as an emoji. The shapes are those of Noto Sans Symbols and Noto Sans Math (SIL Open Font License).
import { readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import opentype from 'opentype.js';

const FILE = new URL('../../src/assets/fonts/astrology-symbols.otf', import.meta.url);

const SOURCES = [
  { file: 'noto-sans-symbols/500Medium/NotoSansSymbols_500Medium.ttf', symbols: '☊☋☽☿♀♂♃♄♅♆♇⚳⚴⚵⚶⚷⚸' },
  { file: 'noto-sans-math/400Regular/NotoSansMath_400Regular.ttf', symbols: '☉⊗' },
];

// Each symbol fills the box that the wheel keeps free for it, around the point that the wheel takes for its middle.
const EM = 1000;
const BOX = { width: 860, height: 950, middle: 328 };

function fit(source: opentype.Font, symbol: string): opentype.Glyph {
  const glyph = source.charToGlyph(symbol);
  if (glyph.index === 0) throw new Error(`The font lacks ${symbol}`);
  const { x1, y1, x2, y2 } = glyph.getBoundingBox();
  const scale = Math.min(BOX.width / (x2 - x1), BOX.height / (y2 - y1));
  const path = glyph.getPath(0, 0, EM, { xScale: scale, yScale: -scale });
  const shift = { x: (BOX.width - (x1 + x2) * scale) / 2, y: BOX.middle - ((y1 + y2) * scale) / 2 };
  path.commands = path.commands.map((command) => {
    const moved = Object.entries(command).map(([key, value]) => [
      key,
      typeof value === 'number' ? Math.round(value + (key.startsWith('x') ? shift.x : shift.y)) : value,
    ]);
    return Object.fromEntries(moved);
  });
  const unicode = symbol.charCodeAt(0);
  return new opentype.Glyph({
    name: `uni${unicode.toString(16).toUpperCase()}`,
    unicode,
    advanceWidth: BOX.width,
    path,
  });
}

const glyphs = SOURCES.flatMap(({ file, symbols }) => {
  const bytes = readFileSync(fileURLToPath(import.meta.resolve(`@expo-google-fonts/${file}`)));
  const source = opentype.parse(Uint8Array.from(bytes).buffer);
  return [...symbols].map((symbol) => fit(source, symbol));
}).sort((one, other) => (one.unicode ?? 0) - (other.unicode ?? 0));

const font = new opentype.Font({
  familyName: 'Astrology Symbols',
  styleName: 'Regular',
  copyright: 'Copyright The Noto Project Authors',
  license: 'SIL Open Font License, Version 1.1',
  unitsPerEm: EM,
  ascender: 850,
  descender: -200,
  glyphs: [
    new opentype.Glyph({ name: '.notdef', advanceWidth: BOX.width, path: new opentype.Path() }),
    ...glyphs,
  ],
});
writeFileSync(FILE, Buffer.from(font.toArrayBuffer()));
