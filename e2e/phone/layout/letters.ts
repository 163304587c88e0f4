import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import CanvasKitInit, { type Paragraph } from 'canvaskit-wasm/full';
import type { Box, Style } from './box';

/** The library that draws letters on Android and in Chromium, and breaks their lines. */
export const kit = await CanvasKitInit();

const PACKAGES = resolve('node_modules/@expo-google-fonts');
const NOTO = '/usr/share/fonts';
/** What a phone has itself: Roboto, and Noto for the letters that it lacks. */
const SYSTEM = {
  system: `${PACKAGES}/roboto/400Regular/Roboto_400Regular.ttf`,
  system500: `${PACKAGES}/roboto/500Medium/Roboto_500Medium.ttf`,
  system700: `${PACKAGES}/roboto/700Bold/Roboto_700Bold.ttf`,
  khmer: `${NOTO}/truetype/noto/NotoSansKhmer-Regular.ttf`,
  thai: `${NOTO}/truetype/noto/NotoSansThai-Regular.ttf`,
  chinese: `${NOTO}/opentype/noto/NotoSansCJK-Regular.ttc`,
  symbols: `${NOTO}/truetype/noto/NotoSansSymbols2-Regular.ttf`,
  arrows: `${NOTO}/truetype/noto/NotoSansMath-Regular.ttf`,
  emoji: `${NOTO}/truetype/noto/NotoColorEmoji.ttf`,
};
export const FALLBACKS = ['system', 'khmer', 'thai', 'chinese', 'symbols', 'arrows', 'emoji'];

const ownFaces = readdirSync(PACKAGES, { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.ttf'))
  .map((file) => [file.replace(/.*\/|\.ttf$/g, ''), resolve(PACKAGES, file)] as const);

/** By the names that the app gives them. */
export const faceFiles = new Map<string, string>([
  ...ownFaces,
  ['NotoSansSymbols2_400Regular', resolve('src/assets/fonts/astrology-symbols.otf')],
  ...Object.entries(SYSTEM).filter(([, file]) => existsSync(file)),
]);

const faces = kit.TypefaceFontProvider.Make();
const loaded = new Set<string>();
function loadFace(name: string): string {
  const file = faceFiles.get(name);
  if (file && !loaded.has(name)) faces.registerFont(readFileSync(file), name);
  loaded.add(name);
  return name;
}
FALLBACKS.forEach(loadFace);

/** Without a face of its own, a text is drawn in the system's, in the weight that it asks for. */
export function faceOf({ fontFamily, fontWeight }: Style): string {
  if (typeof fontFamily === 'string' && faceFiles.has(fontFamily)) return loadFace(fontFamily);
  const weight = fontWeight === 'bold' ? 700 : Number(fontWeight ?? 400);
  return loadFace(weight >= 600 ? 'system700' : weight >= 500 ? 'system500' : 'system');
}

export const toNumber = (value: unknown, otherwise = 0) => Number.parseFloat(String(value)) || otherwise;

export function toColor(value: unknown): Float32Array {
  if (typeof value === 'number') {
    const part = (bits: number) => ((value >>> bits) & 255) / 255;
    return kit.Color4f(part(16), part(8), part(0), part(24));
  }
  const text = String(value ?? 'transparent').replace(/\s+/g, '');
  if (text === 'transparent') return kit.TRANSPARENT;
  return kit.parseColorString(text);
}

const ALIGNS: Record<string, unknown> = {
  center: kit.TextAlign.Center,
  right: kit.TextAlign.Right,
  end: kit.TextAlign.Right,
};

function toTextStyle(style: Style) {
  // React Native's letters are 14 high unless told otherwise.
  const fontSize = toNumber(style.fontSize, 14);
  const lineHeight = toNumber(style.lineHeight);
  return new kit.TextStyle({
    color: toColor(style.color ?? '#000000'),
    fontFamilies: [faceOf(style), ...FALLBACKS],
    fontSize,
    letterSpacing: toNumber(style.letterSpacing),
    ...(lineHeight > 0 && { heightMultiplier: lineHeight / fontSize, halfLeading: true }),
  });
}

type Words = Pick<Box, 'style' | 'runs' | 'numberOfLines'>;

/** A text as it will be drawn. Lay it out in a width, and delete it. */
export function composeText({ style, runs = [], numberOfLines }: Words): Paragraph {
  const builder = kit.ParagraphBuilder.MakeFromFontProvider(
    new kit.ParagraphStyle({
      textStyle: toTextStyle(style),
      textAlign: (ALIGNS[String(style.textAlign)] ?? kit.TextAlign.Left) as typeof kit.TextAlign.Left,
      applyRoundingHack: false,
      ...(numberOfLines && { maxLines: numberOfLines, ellipsis: '…' }),
    }),
    faces,
  );
  for (const { text, style: own, inline } of runs) {
    if (inline) {
      const { Baseline } = kit.PlaceholderAlignment;
      const { width, height } = inline;
      builder.addPlaceholder(width, height, Baseline, kit.TextBaseline.Alphabetic, height);
      continue;
    }
    builder.pushStyle(toTextStyle(own));
    builder.addText(own.textTransform === 'uppercase' ? text.toUpperCase() : text);
    builder.pop();
  }
  const composed = builder.build();
  builder.delete();
  return composed;
}

const SHRINKING_STEP = 0.03;

/** A text within its width. One that may shrink does so until it is no longer cut. */
export function fitText(box: Words & Pick<Box, 'props'>, width: number): Paragraph {
  const least = box.props.adjustsFontSizeToFit ? toNumber(box.props.minimumFontScale, 0.3) : 1;
  const shrink = (style: Style, scale: number) => ({
    ...style,
    fontSize: toNumber(style.fontSize, 14) * scale,
  });
  for (let scale = 1; ; scale = Math.max(scale - SHRINKING_STEP, least)) {
    const runs = box.runs?.map((run) => ({ ...run, style: shrink(run.style, scale) }));
    const text = composeText({ ...box, style: shrink(box.style, scale), runs });
    text.layout(width + 0.01);
    if (scale <= least || !text.didExceedMaxLines()) return text;
    text.delete();
  }
}
