import { type DecodedPicture, FilterMode, Image, MipmapMode } from '@/platform/drawing/canvas';
import type { Box } from '../stage/stage';

/** Pictures are often shown at half their size or less. */
export const SMOOTH = { filter: FilterMode.Linear, mipmap: MipmapMode.Nearest };

interface PictureLayerProps {
  box: Box;
  picture: DecodedPicture | null;
  fit: 'fill' | 'contain' | 'cover';
}

export const PictureLayer = ({ box: { left, top, width, height }, picture, fit }: PictureLayerProps) => (
  <Image image={picture} fit={fit} x={left} y={top} width={width} height={height} sampling={SMOOTH} />
);
