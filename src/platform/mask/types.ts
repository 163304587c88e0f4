import type { ViewProps } from 'react-native';

export interface FadeInFromTopProps extends ViewProps {
  // The share of the height over which the content fades in.
  fadeHeight: number;
}
