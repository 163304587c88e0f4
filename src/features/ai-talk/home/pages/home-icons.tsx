/*
 * Four line icons that take their size and colour from the caller. Each scales its own viewBox to
 * a square of `size`, so stroke widths count in viewBox units: 1.8 on the 24 unit grid is drawn
 * 1.8 wide at size 24 and 3.6 at size 48.
 */
import { Circle, Path, Svg } from '@/platform/vector';

interface HomeIconProps {
  size: number;
  color: string;
}

/**
 * SVG fills a path with black by default, so `fill: 'none'` is what leaves these as strokes. `as
 * const` keeps the literal types that the cap and join props ask for.
 */
const LINE = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export const MenuIcon = ({ size, color }: HomeIconProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path {...LINE} d="M4.5 7h15M4.5 12h15M4.5 17h9" stroke={color} strokeWidth={1.8} />
  </Svg>
);

export const CloseIcon = ({ size, color }: HomeIconProps) => (
  <Svg width={size} height={size} viewBox="0 0 20 20">
    <Path {...LINE} d="m4.5 4.5 11 11m0-11-11 11" stroke={color} strokeWidth={1.8} />
  </Svg>
);

/**
 * The dots don't take `LINE`: they are filled with the colour and have no stroke.
 */
export const TopicIcon = ({ size, color }: HomeIconProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path
      {...LINE}
      d="M12 4.5c4.7 0 8.3 3 8.3 6.9s-3.6 6.9-8.3 6.9c-.8 0-1.6-.1-2.3-.3L5.6 20l.9-3.6c-1.7-1.2-2.8-3-2.8-5 0-3.9 3.6-6.9 8.3-6.9Z"
      stroke={color}
      strokeWidth={1.6}
    />
    <Circle cx={8.6} cy={11.4} r={1.1} fill={color} />
    <Circle cx={12} cy={11.4} r={1.1} fill={color} />
    <Circle cx={15.4} cy={11.4} r={1.1} fill={color} />
  </Svg>
);

export const ArrowIcon = ({ size, color }: HomeIconProps) => (
  <Svg width={size} height={size} viewBox="0 0 20 20">
    <Path {...LINE} d="M7.5 4.5 13 10l-5.5 5.5" stroke={color} strokeWidth={1.7} />
  </Svg>
);
