import type { ComponentProps } from 'react';
import { PALETTE } from '../../look/colors';
import { Glyph, type GlyphShapes } from '../Glyph';

export interface VectorIconProps extends Pick<ComponentProps<typeof Glyph>, 'color' | 'style' | 'testID'> {
  width?: number;
  height?: number;
}

const INK = PALETTE.slate;

/** An icon of the picture tables: a component that takes its size and, if need be, a colour. */
export const vectorIcon =
  (shapes: GlyphShapes, ownColor = INK) =>
  ({ width, height, color = ownColor, ...props }: VectorIconProps) => (
    <Glyph
      {...props}
      of={shapes}
      size={Math.min(width ?? height ?? 24, height ?? width ?? 24)}
      color={color}
    />
  );
