/*
 * Lays a white gradient, densest at its top, whose strength follows `intensity`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { DOWNWARDS, Gradient } from '@/platform/gradient';

/**
 * Paired by index with `LOCATIONS`, so both need the same length. At intensity 0.5 the first stop
 * is 0.75 * 0.5 = 0.375.
 */
const ALPHAS = [0.75, 0.5, 0.24, 0];
const LOCATIONS = [0, 0.24, 0.5, 0.78];

interface HeaderGradientMaskProps {
  // From 0, unseen, to 1.
  intensity: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Fades what scrolls under a header that stays. */
export const HeaderGradientMask = ({ intensity, style, testID }: HeaderGradientMaskProps) => (
  <Gradient
    colors={ALPHAS.map((alpha) => `rgba(255, 255, 255, ${Math.round(alpha * intensity * 1000) / 1000})`)}
    locations={LOCATIONS}
    {...DOWNWARDS}
    style={[style, { pointerEvents: 'none' }]}
    testID={testID}
  />
);
