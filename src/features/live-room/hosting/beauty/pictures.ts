/*
 * Picks the picture that stands for a beauty item: an emoji for a sticker, otherwise a glyph or a
 * pair of colors. The tables are keyed by label and not by id, so items with the same label look
 * alike in every category. pictureOf asks for a glyph first, then for colors, and falls back to a
 * leaf.
 */
import { STICKERS } from '@/platform/camera-beauty/stickers';
import type { GlyphShapes } from '@/ui/pictures/Glyph';
import { banOutline } from '@/ui/pictures/glyphs/ban-outline';
import { colorPaletteOutline } from '@/ui/pictures/glyphs/color-palette-outline';
import { colorWand } from '@/ui/pictures/glyphs/color-wand';
import { contrast } from '@/ui/pictures/glyphs/contrast';
import { diamondOutline } from '@/ui/pictures/glyphs/diamond-outline';
import { eye } from '@/ui/pictures/glyphs/eye';
import { female } from '@/ui/pictures/glyphs/female';
import { flame } from '@/ui/pictures/glyphs/flame';
import { flash } from '@/ui/pictures/glyphs/flash';
import { leaf } from '@/ui/pictures/glyphs/leaf';
import { male } from '@/ui/pictures/glyphs/male';
import { prism } from '@/ui/pictures/glyphs/prism';
import { rose } from '@/ui/pictures/glyphs/rose';
import { sparkles } from '@/ui/pictures/glyphs/sparkles';
import { sunny } from '@/ui/pictures/glyphs/sunny';
import { water } from '@/ui/pictures/glyphs/water';
import { face } from '@/ui/pictures/images/party-drawings';
import type { BeautyItem } from './catalog';

/**
 * Carries exactly one of the three, so a caller can tell them apart by which key is present.
 */
type BeautyPicture = { glyph: GlyphShapes } | { emoji: string } | { colors: readonly [string, string] };

/**
 * Keys are labels without their prefix. Partial makes a missing one undefined for the compiler
 * too, so the fallback can't be forgotten.
 */
const GLYPHS: Partial<Record<string, GlyphShapes>> = {
  off: banOutline,
  none: banOutline,
  brighten: sunny,
  smoothSkin: water,
  aiSkin: sparkles,
  skinHighlight: flash,
  rosySkin: rose,
  contrast,
  saturation: colorPaletteOutline,
  sharpness: prism,
  sharpen: diamondOutline,
  brightness: sunny,
  denoise: water,
  warmth: flame,
  tint: colorWand,
  bigEyes: eye,
  thinFace: face.contour,
  goddess: female,
  handsome: male,
  faceWidth: face.cheekbone,
  chin: face.chin,
  foreheadHeight: face.forehead,
  foreheadWidth: face.forehead,
  noseSize: face.noseWidth,
  nosePosition: face.noseLength,
  lipShape: face.mouth,
  faceShape: face.mandible,
};

/** Skin tones, and the light that a filter brings. */
const COLORS: Partial<Record<string, readonly [string, string]>> = {
  brightWhite: ['#FFF4EC', '#FFE3D3'],
  naturalWhite: ['#FBE3D2', '#F3CDB5'],
  pinkishWhite: ['#FFE3E6', '#FBC4CC'],
  coolWhite: ['#F1EEFA', '#D9D6EE'],
  black: ['#A9775A', '#7C4F38'],
  brown: ['#D6A67F', '#B37F55'],
  young: ['#FFE9E2', '#FFC9BD'],
  texture: ['#F8DCC9', '#DDB095'],
  realistic: ['#F2D3BE', '#CF9F83'],
  classic: ['#F6DDD0', '#E3B7A6'],
  softFocus: ['#FFF1F4', '#F2D5E3'],
  white: ['#FFFFFF', '#F1E7E2'],
  refreshing: ['#E6FAF2', '#9FDCC8'],
  tokyo: ['#D9E4F2', '#8FA6C8'],
  allure: ['#FFD6E0', '#F088A4'],
  afternoon: ['#FFE6B8', '#E8AC62'],
  afterTaste: ['#E6D2B5', '#A98256'],
  beach: ['#FFE9C4', '#7CC7D9'],
  beauty: ['#FFE0DC', '#E9A09C'],
  breakfast: ['#FFF0C9', '#F2BE6A'],
  breeze: ['#E4F6FB', '#A3D3E4'],
  bubble: ['#E3E6FF', '#A8C5F5'],
  butterfly: ['#F3D4FF', '#A86BD6'],
  blackAndWhite: ['#E5E5E5', '#4A4A4A'],
  candleLight: ['#FFCF8A', '#A8602C'],
  candy: ['#FFD0EC', '#FF8CC4'],
  ceremony: ['#E2D8CF', '#8F8276'],
  charm2: ['#FFD3C9', '#C9788F'],
  charm: ['#D9B0D9', '#7A3E74'],
  cheese: ['#FFF6D4', '#F0D28C'],
};

export function pictureOf({ label, category, effect }: BeautyItem): BeautyPicture {
  // The tables leave the prefix out: items.bigEyes is looked up as bigEyes.
  const name = label.replace('items.', '');
  // The last part of the path is the sticker's key: MotionRes/2dMotionRes/video_boys gives
  // video_boys. An unknown key gives an empty emoji. The entry none has no effect, so it passes on
  // to the glyphs and gets the ban sign.
  if (category === 'motion' && effect)
    return { emoji: STICKERS[effect.resourcePath?.split('/').at(-1) ?? ''] ?? '' };
  // The label natural, used by both a face shape and a filter, is in neither table and so ends at
  // the leaf.
  const glyph = GLYPHS[name];
  // The group black and its first child share a label, and therefore these colors.
  const colors = COLORS[name];
  if (glyph) return { glyph };
  return colors ? { colors } : { glyph: leaf };
}
