/*
 * Turns a list of beauty effects into one canvas filter string and one sticker. Each effect's
 * value is scaled from percent to a strength. Stickers are looked up by the name at the end of
 * their resource path, colour filters by the same name in a table of amounts, and the rest by
 * effect name among the recipes. The filter parts join in the order of the list, which matters
 * because each one works on the result of the one before.
 */
import type { CameraLook } from '../media/camera-look';
import { STICKERS } from './stickers';
import type { BeautyEffect } from './types';

/** A canvas filter for a strength from 0 to 1, or from -1. */
type Recipe = (strength: number) => string;

const brighten: Recipe = (strength) => `brightness(${1 + 0.25 * strength})`;
const darken: Recipe = (strength) => `brightness(${1 - 0.35 * strength}) sepia(${0.3 * strength})`;
const soften: Recipe = (strength) => `blur(${1.2 * strength}px)`;
const sharpen: Recipe = (strength) => `contrast(${1 + 0.12 * strength})`;

/**
 * Variants scale the strength before the shared recipe sees it: 'smooth.smooth3' at full strength
 * gives 1.2 × 0.4, a blur of 0.48px. Warmth below zero turns the hue instead, since sepia takes no
 * negative amount.
 */
const RECIPES: Record<string, Recipe> = {
  'beauty.lutFoundationAlpha0': brighten,
  'beauty.lutFoundationAlpha': brighten,
  'beauty.lutFoundationAlpha2': (strength) => `${brighten(strength)} sepia(${0.1 * strength})`,
  'beauty.lutFoundationAlpha3': (strength) => `${brighten(strength)} saturate(${1 - 0.25 * strength})`,
  'beauty.lutBlackAlpha1': darken,
  'beauty.lutBlackAlpha2': (strength) => darken(0.6 * strength),
  'smooth.smooth': soften,
  'smooth.smooth2': (strength) => soften(0.6 * strength),
  'smooth.smooth3': (strength) => soften(0.4 * strength),
  'smooth.smooth4': (strength) => soften(0.8 * strength),
  'smooth.smooth5': (strength) => soften(1.8 * strength),
  'beauty.skinRetouch': soften,
  'beauty.skinHighlight': (strength) => `brightness(${1 + 0.12 * strength}) contrast(${1 + 0.1 * strength})`,
  'smooth.rosy': (strength) => `sepia(${0.15 * strength}) saturate(${1 + 0.5 * strength})`,
  'beauty.imageContrastAlpha': (strength) => `contrast(${1 + 0.5 * strength})`,
  'smooth.saturation': (strength) => `saturate(${1 + strength})`,
  'beauty.lutClearAlpha': sharpen,
  'smooth.sharpen': sharpen,
  'beauty.imageBrightness': (strength) => `brightness(${1 + 0.4 * strength})`,
  'postEffect.denoise': (strength) => soften(0.5 * strength),
  'beauty.imageWarmth': (strength) =>
    strength > 0 ? `sepia(${0.4 * strength})` : `hue-rotate(${-20 * strength}deg)`,
  'beauty.imageTint': (strength) => `hue-rotate(${30 * strength}deg)`,
};

/** How warm, colourful and bright each filter makes the picture. */
const FILTERS: Record<string, [sepia: number, saturation: number, brightness: number, hue?: number]> = {
  baixi_lf: [0, -0.1, 0.2],
  moren_lf: [0, 0.2, 0.1],
  dongjing_lf: [0, -0.2, 0.05, 12],
  xindong_lf: [0.1, 0.4, 0.05, -12],
  ziran_lf: [0.05, 0.1, 0.05],
  wuhou_lf: [0.35, 0.2, 0.05],
  huiwei_lf: [0.5, -0.1, 0],
  shatan_lf: [0.2, 0.4, 0.15],
  liren_lf: [0.1, 0.2, 0.15, -8],
  zaocan_lf: [0.25, 0.3, 0.1],
  weifeng_lf: [0, 0.1, 0.1, 15],
  qipao_lf: [0, 0.3, 0.15, 25],
  hudie_lf: [0.1, 0.6, 0.05, -25],
  heibai_lf: [0, -1, 0],
  zhuguang_lf: [0.6, 0.3, -0.1],
  candyb_lf: [0, 0.7, 0.1, -15],
  yishigan_lf: [0.2, -0.3, -0.05],
  qingcheng_lf: [0.15, 0.3, 0.1, -18],
  meihuo_lf: [0.1, 0.5, -0.1, -20],
  nailao_lf: [0.3, 0.1, 0.15],
};

/**
 * An unknown material leaves the picture as it is. 'wuhou_lf' at 0.5 gives sepia(0.175)
 * saturate(1.1) brightness(1.025) hue-rotate(0deg).
 */
function filterOf(material: string, strength: number) {
  const [sepia, saturation, brightness, hue = 0] = FILTERS[material] ?? [0, 0, 0];
  const parts = [
    `sepia(${sepia * strength})`,
    `saturate(${1 + saturation * strength})`,
    `brightness(${1 + brightness * strength})`,
    `hue-rotate(${hue * strength}deg)`,
  ];
  return parts.join(' ');
}

/** What a browser can show of these effects. */
export function describeLook(effects: BeautyEffect[]): CameraLook {
  const look: CameraLook = { filter: '', sticker: '' };
  for (const { effectName, effectValue, resourcePath = '' } of effects) {
    // A path that ends in '/heibai_lf.png' becomes 'heibai_lf'; without a path the name is empty.
    const material = resourcePath.split('/').at(-1)?.replace('.png', '') ?? '';
    const strength = effectValue / 100;
    // A sticker counts whatever its value, even 0. The last one in the list stays, and an unknown
    // name clears it.
    if (effectName === 'motion') look.sticker = STICKERS[material] ?? '';
    else if (strength !== 0)
      look.filter += ` ${effectName === 'lut' ? filterOf(material, strength) : (RECIPES[effectName]?.(strength) ?? '')}`;
  }
  look.filter = look.filter.trim();
  return look;
}
