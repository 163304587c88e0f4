import type { ViewProps } from 'react-native';

export interface FadingTopProps extends ViewProps {
  // The share of the height over which the content comes into view, from the top edge down.
  fadeHeight: number;
}

export interface FadingLeftProps extends ViewProps {
  // Likewise of the width, from the left edge on.
  fadeWidth: number;
}
