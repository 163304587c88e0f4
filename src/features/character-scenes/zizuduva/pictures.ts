/*
 * Gathers the scene's own pictures and decides from the given sources what is drawn. A source that
 * is left out falls back to the scene's own, except the jade atlas, whose fallback depends on the
 * slips. The result carries the pictures together with the flags that tell how the character and
 * the jade are to be drawn.
 */
import background from '@/assets/mascot/zizuduva-scene/background.webp';
import character from '@/assets/mascot/zizuduva-scene/character.webp';
import headBlink from '@/assets/mascot/zizuduva-scene/head-blink.webp';
import headPortrait from '@/assets/mascot/zizuduva-scene/head-portrait.webp';
import jadeSlips from '@/assets/mascot/zizuduva-scene/jade-slips.webp';
import jadeSlipsAtlas from '@/assets/mascot/zizuduva-scene/jade-slips-atlas.webp';
import type { PictureSource } from '../stage/picture-source';
import { box } from '../stage/stage';

export const zizuduvaMagicSceneAssets = {
  background,
  character,
  headPortrait,
  headBlink,
  jadeSlips,
  jadeSlipsAtlas,
};

export interface ZizuduvaScenePictures {
  backgroundSource?: PictureSource;
  characterSource?: PictureSource;
  jadeSlipsSource?: PictureSource;
  jadeSlipsAtlasSource?: PictureSource;
}

export const JADE_BOX = box(211, 236, 180, 180);
/** Where the jade slips lie in their box when they are shown as one plain picture. */
export const PLAIN_JADE_BOX = box(25, 15, 130, 130);

/** Which pictures the scene draws, and how: its own character is drawn in layers, any other as it is. */
export function choosePictures({
  backgroundSource = zizuduvaMagicSceneAssets.background,
  characterSource = zizuduvaMagicSceneAssets.character,
  jadeSlipsSource = zizuduvaMagicSceneAssets.jadeSlips,
  jadeSlipsAtlasSource,
}: ZizuduvaScenePictures) {
  // Own means the very same source, whether it was left out or passed in. The answer also picks
  // the character's box below.
  const isLayered = characterSource === zizuduvaMagicSceneAssets.character;
  const isOwnJade = jadeSlipsSource === zizuduvaMagicSceneAssets.jadeSlips;
  // A given atlas wins. The scene's own atlas stands in just for its own slips, or it would show
  // slips the caller has replaced: with jadeSlipsSource 'b' alone this stays undefined, so jade is
  // 'b' and isJadeAtlas is false.
  const jadeAtlas = jadeSlipsAtlasSource ?? (isOwnJade ? zizuduvaMagicSceneAssets.jadeSlipsAtlas : undefined);
  return {
    background: backgroundSource,
    character: characterSource,
    isLayered,
    characterBox: isLayered ? box(0, 186, 357, 536) : box(-14, 188, 390, 468),
    jade: jadeAtlas ?? jadeSlipsSource,
    isJadeAtlas: jadeAtlas !== undefined,
    plainJade: jadeSlipsSource,
  };
}
