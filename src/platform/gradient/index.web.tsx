/*
 * Draws the gradient as a CSS background, turning the two points into the side or corner it runs
 * towards.
 */
import { View, type ViewStyle } from 'react-native';
import type { GradientProps } from './types';

export { DOWNWARDS } from './directions';
export type { GradientProps } from './types';

export function Gradient({
  colors,
  locations,
  start = { x: 0, y: 0.5 },
  end = { x: 1, y: 0.5 },
  style,
  ...props
}: GradientProps) {
  // Only the direction counts: x from 0 to 1 at equal y gives "right", DOWNWARDS gives "bottom".
  const sides = [
    end.y !== start.y && (end.y > start.y ? 'bottom' : 'top'),
    end.x !== start.x && (end.x > start.x ? 'right' : 'left'),
  ].filter(Boolean);
  const stops = colors.map((color, index) =>
    locations?.[index] === undefined ? color : `${color} ${locations[index] * 100}%`,
  );
  const backgroundImage = `linear-gradient(to ${sides.join(' ')}, ${stops.join(', ')})`;
  return <View {...props} style={[{ backgroundImage } as ViewStyle, style]} />;
}
