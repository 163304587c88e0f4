import type { BlurViewProps } from 'expo-blur';

export interface BlurProps extends BlurViewProps {
  // Nothing below it has an edge, so that a browser can do without blurring it.
  isOnPlainGround?: boolean;
  // Words stand on it. Where a phone doesn't blur, it then hides what lies behind.
  isUnderWords?: boolean;
}

export interface FadingBlurProps extends BlurProps {
  // The share of the height over which the blur sets in, from the top edge down.
  fadeHeight: number;
}
