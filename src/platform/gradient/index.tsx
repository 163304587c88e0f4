/*
 * Draws the native gradient, running from the left edge to the right at mid-height unless start
 * and end say otherwise.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import type { GradientProps } from './types';

export { DOWNWARDS } from './directions';
export type { GradientProps } from './types';

export const Gradient = ({ start = { x: 0, y: 0.5 }, end = { x: 1, y: 0.5 }, ...props }: GradientProps) => (
  <LinearGradient {...(props as LinearGradientProps)} start={start} end={end} />
);
