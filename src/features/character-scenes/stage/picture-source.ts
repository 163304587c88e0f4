import type { ImageSourcePropType } from 'react-native';
import type { PictureFile } from '@/platform/drawing/types';

export type PictureSource = ImageSourcePropType | string;

/** The one picture that a drawing takes of a source, which may offer several. */
export function toPictureFile(source: PictureSource): PictureFile {
  if (typeof source === 'string' || typeof source === 'number') return source;
  const first = Array.isArray(source) ? source[0] : source;
  if (typeof first === 'number') return first;
  return (first as { uri?: string } | undefined)?.uri ?? '';
}
