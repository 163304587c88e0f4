/*
 * Draws the scenario popup's decorations as vector paths with fixed coordinates, so each size is
 * tied to the numbers in its path. The rays are computed once, when the module loads.
 */
import { Circle, Defs, Path, RadialGradient, Stop, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';

const RAY_COUNT = 14;
/**
 * Gives a point on the ellipse that touches the edges of the 532 by 516 drawing: 0 turns is its
 * right end, 532 258, and a quarter turn its lowest point, 266 516.
 */
const rim = (turns: number) =>
  `${266 + 266 * Math.cos(2 * Math.PI * turns)} ${258 + 258 * Math.sin(2 * Math.PI * turns)}`;
/**
 * Each ray is a triangle from the centre that fills 0.45 of its fourteenth, so the gaps are a
 * little wider than the rays.
 */
const RAYS = Array.from(
  { length: RAY_COUNT },
  (_, ray) => `M266 258L${rim(ray / RAY_COUNT)}L${rim((ray + 0.45) / RAY_COUNT)}Z`,
).join('');

/**
 * The gradient is fully clear from radius 250 on, so the rays fade out before they reach the rim.
 */
export const LightRays = () => (
  <Svg width={532} height={516}>
    <Defs>
      <RadialGradient id="marketing-rays" gradientUnits="userSpaceOnUse" cx={266} cy={258} r={250}>
        <Stop offset={0.3} stopColor="#FFF6DC" stopOpacity={0.9} />
        <Stop offset={1} stopColor="#FFF6DC" stopOpacity={0} />
      </RadialGradient>
    </Defs>
    <Circle cx={266} cy={258} r={250} fill="url(#marketing-rays)" />
    <Path d={RAYS} fill="url(#marketing-rays)" />
  </Svg>
);

/**
 * Draws a star with four points, whose sides curve in because the centre is their control point.
 * For 14, 14, 11 the first side runs from 14 3 to 25 14.
 */
const sparkle = (x: number, y: number, size: number) =>
  `M${x} ${y - size}Q${x} ${y} ${x + size} ${y}Q${x} ${y} ${x} ${y + size}Q${x} ${y} ${x - size} ${y}Q${x} ${y} ${x} ${y - size}Z`;

export const Sparkles = () => (
  <Svg width={138} height={94}>
    <Path
      d={sparkle(14, 14, 11) + sparkle(126, 12, 8) + sparkle(112, 84, 5) + sparkle(27, 80, 5)}
      fill="#FFC24B"
    />
  </Svg>
);

export const Underline = () => (
  <Svg width={150} height={12}>
    <Path d="M5 8Q70 2 145 6" stroke="#FFD9EA" strokeWidth={7} strokeLinecap="round" fill="none" />
  </Svg>
);

export const CloseMark = () => (
  <Svg width={40} height={40}>
    <Circle
      cx={20}
      cy={20}
      r={17}
      fill={PALETTE.brandDeep}
      fillOpacity={0.8}
      stroke={PALETTE.white}
      strokeWidth={1.5}
    />
    <Path d="M14 14L26 26M26 14L14 26" stroke={PALETTE.white} strokeWidth={2} strokeLinecap="round" />
  </Svg>
);
