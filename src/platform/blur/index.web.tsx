import { View, type ViewStyle } from 'react-native';
import type { BlurProps, FadingBlurProps } from './types';

export type { BlurProps } from './types';

const TINTS: Record<string, string> = { light: '249,249,249', dark: '25,25,25', default: '255,255,255' };

const MAX_RADIUS = 20;
// Browsers blur anew at every picture in which something near it moves. Less than this nobody sees.
const MIN_RADIUS = 1;

export function Blur({
  intensity = 50,
  tint = 'default',
  blurMethod: _method,
  blurReductionFactor: _factor,
  blurTarget: _target,
  isOnPlainGround = false,
  isUnderWords: _isUnderWords,
  style,
  ...props
}: BlurProps) {
  const strength = Math.min(intensity, 100) / 100;
  const radius = strength * MAX_RADIUS;
  const isSeen = radius >= MIN_RADIUS && !isOnPlainGround;
  const backdropFilter = isSeen ? `saturate(${1 + strength * 0.8}) blur(${radius}px)` : undefined;
  const backgroundColor = `rgba(${TINTS[tint] ?? TINTS.default},${strength * (tint === 'default' ? 0.3 : 0.78)})`;
  return <View {...props} style={[style, { backgroundColor, backdropFilter } as ViewStyle]} />;
}

// The mask must lie on the blur itself: a masked parent would cut it off from what it blurs.
export function FadingBlur({ fadeHeight, style, ...props }: FadingBlurProps) {
  const maskImage = `linear-gradient(to bottom, transparent, #000 ${fadeHeight * 100}%)`;
  return <Blur {...props} style={[style, { maskImage } as ViewStyle]} />;
}
