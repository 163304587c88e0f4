/*
 * Draws the planets and the four angles as line icons. Each is a single SVG path in a box of 24 by
 * 24, stroked and not filled, with its colour taken from the wheel's colours. Colour and path are
 * fixed when the module loads, while the size comes as props when an icon is drawn.
 */
import { createElement } from 'react';
import { Path, Svg } from '@/platform/vector';
import { getPlanetColor } from '../wheel/colors';

interface IconSize {
  width: number;
  height: number;
}

/**
 * A circle as two half arcs from its leftmost point, since one arc can't end where it began.
 * ring(12, 12, 9) starts at 3 12, goes 18 to the right and 18 back. The pen stays at that point,
 * so whatever follows must begin with its own M.
 */
const ring = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0`;

function StrokeIcon({ color, path, ...size }: IconSize & { color: string; path: string }) {
  return (
    <Svg viewBox="0 0 24 24" {...size}>
      <Path
        d={path}
        fill="none"
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

const icon = (color: string, path: string) => (size: IconSize) =>
  createElement(StrokeIcon, { color, path, ...size });

const planet = (name: string, path: string) => icon(getPlanetColor({ name }), path);

// An angle is an arrow from the middle of the wheel to its place on it.
const angle = (arrow: string) =>
  icon(getPlanetColor({ name: '', objectType: 'angle' }), `${ring(12, 12, 10)}${arrow}`);

/**
 * Cells are looked up by these keys, so they must match the English names in cell-icon.ts.
 */
export const zodiacIcons = {
  Sun: planet('Sun', `${ring(12, 12, 9)}${ring(12, 12, 1)}`),
  Moon: planet('Moon', 'M7 3.5a9 9 0 1 1 0 17a9.5 9.5 0 0 0 0-17z'),
  Mercury: planet('Mercury', `M8 2a4 4 0 0 0 8 0${ring(12, 11, 4.5)}M12 15.5V23M8.5 19.5h7`),
  Venus: planet('Venus', `${ring(12, 8, 6)}M12 14v8M8 18.5h8`),
  Mars: planet('Mars', `${ring(9.5, 14.5, 6.5)}M14.2 9.8L21 3M15 3h6v6`),
  Jupiter: planet('Jupiter', 'M4 7c0-5 8-5 7 1-.5 3-3.5 6.5-7 8.5h17M16.5 4v18'),
  Saturn: planet('Saturn', 'M8 2v16M4.5 6h7M8 12c3-4 9.5-3 9 2-.3 3-4.5 5-1 8'),
  Uranus: planet('Uranus', `M4 3h2v11H4M20 3h-2v11h2M6 8.5h12M12 3v14${ring(12, 19.5, 2.5)}`),
  Neptune: planet('Neptune', 'M5 3v4a7 7 0 0 0 14 0V3M12 2v20M8 18.5h8'),
  Pluto: planet('Pluto', `${ring(12, 6, 3)}M5 6.5a7 7 0 0 0 14 0M12 13.5V22M8 18.5h8`),
  ASC: angle('M17 12H7l4-4M7 12l4 4'),
  MC: angle('M12 17V7l-4 4M12 7l4 4'),
  IC: angle('M12 7v10l-4-4M12 17l4-4'),
  DSC: angle('M7 12h10l-4-4M17 12l-4 4'),
};
