/*
 * Draws an icon from a list of path shapes in one colour, scaled from a 512 by 512 grid to the
 * wanted size.
 */
import type { ComponentProps } from 'react';
import { Path, Svg } from '@/platform/vector';
import { PALETTE } from '../look/colors';

interface GlyphShape {
  d: string;
  /**
   * Measured on the 512 grid, so it scales with the icon: 32 at size 24 is 1.5 on screen. Absent
   * or 0 draws no outline.
   */
  stroke?: number;
  filled: boolean;
}

/** A glyph of ./glyphs, which tools/icons writes. */
export type GlyphShapes = readonly GlyphShape[];

interface GlyphProps {
  of: GlyphShapes;
  size?: number;
  color?: string;
  style?: ComponentProps<typeof Svg>['style'];
  testID?: string;
}

export const Glyph = ({ of, size = 24, color = PALETTE.black, style, testID }: GlyphProps) => (
  <Svg width={size} height={size} viewBox="0 0 512 512" style={style} testID={testID}>
    {of.map(({ d, stroke, filled }) => (
      <Path
        key={d}
        d={d}
        fill={filled ? color : 'none'}
        stroke={stroke ? color : 'none'}
        strokeWidth={stroke}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    ))}
  </Svg>
);
