import type { ImageSourcePropType } from 'react-native';
import { decodePicture } from '@/platform/picture';
import { tarotAssets } from './tarot-assets';

let decoded: ImageSourcePropType | undefined;
let loading: Promise<void> | undefined;

export const getTarotCardBackSource = () => decoded ?? tarotAssets.cardBack;

/** Decodes the one picture that all backs show. After a failure the next call tries anew. */
export function preloadTarotCardBack(): Promise<void> {
  loading ??= decodePicture(tarotAssets.cardBack).then(
    (picture) => {
      decoded = picture;
    },
    (error) => {
      loading = undefined;
      throw error;
    },
  );
  return loading;
}
