import type { BlurViewProps } from 'expo-blur';

export type BlurProps = BlurViewProps;

export interface FadingBlurProps extends BlurProps {
  // The share of the height over which the blur sets in, from the top edge down.
  fadeHeight: number;
}
