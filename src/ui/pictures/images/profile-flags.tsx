/*
 * Draws two national flags as vector components, with star outlines and stripes computed once at
 * module load as SVG path strings. The components only place these paths in a fixed viewBox and
 * scale it to the width and height asked for.
 */
import { Path, Rect, Svg } from '@/platform/vector';
import { PALETTE } from '../../look/colors';
import type { VectorIconProps } from './vector-icon';

/**
 * The flags' colours are fixed, so a caller can't pass one.
 */
type FlagProps = Omit<VectorIconProps, 'color'>;

// A five-pointed star that is one unit from its centre to each point.
function star(x: number, y: number, radius: number, turn = 0): string {
  const corners = Array.from({ length: 10 }, (_, index) => {
    // The angle runs clockwise from straight up, in steps of 36 degrees.
    const angle = turn + (index * Math.PI) / 5;
    // Odd corners are the notches between the points. For star(5, 5, 3) corner 0 lies at 5.00
    // 2.00, and corner 1, with length 1.146, at 5.67 4.07.
    const length = index % 2 ? radius * 0.382 : radius;
    return `${(x + length * Math.sin(angle)).toFixed(2)} ${(y - length * Math.cos(angle)).toFixed(2)}`;
  });
  return `M${corners.join('L')}Z`;
}

/**
 * Each small star is turned so that one point faces the big star's centre at 5 5. For the star at
 * 10 2, atan2(5, 3) is about 59 degrees; half a turn more puts its first point at 9.14 2.51.
 */
const CHINA_STARS = [
  star(5, 5, 3),
  ...[
    [10, 2],
    [12, 4],
    [12, 7],
    [10, 9],
  ].map(([x = 0, y = 0]) => star(x, y, 1, Math.atan2(x - 5, 5 - y) + Math.PI)),
].join('');

const China = ({ width = 30, height = 20, ...props }: FlagProps) => (
  <Svg {...props} width={width} height={height} viewBox="0 0 30 20">
    <Rect width={30} height={20} fill="#EE1C25" />
    <Path d={CHINA_STARS} fill="#FFDE00" />
  </Svg>
);

/**
 * Lines at 0.5, 2.5 and so on to 12.5, each one unit thick, fill every other row of the 14 and
 * leave the white ground between them.
 */
const MALAYSIA_STRIPES = Array.from({ length: 7 }, (_, index) => `M0 ${index * 2 + 0.5}H28`).join('');

// The crescent beside a star of fourteen points.
const MALAYSIA_STAR = `M${Array.from({ length: 28 }, (_, index) => {
  const angle = (index * Math.PI) / 14;
  const length = index % 2 ? 1.15 : 2.3;
  return `${(9.4 + length * Math.sin(angle)).toFixed(2)} ${(4 - length * Math.cos(angle)).toFixed(2)}`;
}).join('L')}Z`;

/**
 * The drawing is 2:1 but the default size is 3:2, so preserveAspectRatio="none" stretches it
 * instead of leaving empty bands. The blue field must follow the stripes to cover them.
 */
const Malaysia = ({ width = 30, height = 20, ...props }: FlagProps) => (
  <Svg {...props} width={width} height={height} viewBox="0 0 28 14" preserveAspectRatio="none">
    <Rect width={28} height={14} fill={PALETTE.white} />
    <Path d={MALAYSIA_STRIPES} stroke="#CC0001" strokeWidth={1} />
    <Rect width={14} height={8} fill="#010066" />
    <Path d="M7.2 1.2A3 3 0 1 0 7.2 6.8A2.6 2.6 0 1 1 7.2 1.2Z" fill="#FFCC00" />
    <Path d={MALAYSIA_STAR} fill="#FFCC00" />
  </Svg>
);

export const profileFlags = { china: China, malaysia: Malaysia } as const;
