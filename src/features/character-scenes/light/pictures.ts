import background from '@/assets/mascot/light-scene/background.webp';
import character from '@/assets/mascot/light-scene/character.webp';
import type { PictureSource } from '../stage/picture-source';
import { box } from '../stage/stage';

export const orlavoLightSceneAssets = { background, character };

export interface LightScenePictures {
  backgroundSource?: PictureSource;
  characterSource?: PictureSource;
}

export const LIGHT_STAGE = { width: 375, height: 811 };
export const CHARACTER_BOX = box(25, 202, 325, 390);
