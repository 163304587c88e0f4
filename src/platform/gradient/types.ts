import type { ViewProps } from 'react-native';

interface Point {
  x: number;
  y: number;
}

export interface GradientProps extends ViewProps {
  colors: readonly string[];
  // Where each colour stands, from 0 to 1; evenly spread when absent.
  locations?: readonly number[];
  // Corners of the box are 0 and 1. Runs from the left to the right edge when absent.
  start?: Point;
  end?: Point;
}
