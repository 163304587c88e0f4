import { View, type ViewStyle } from 'react-native';
import type { FadingTopProps } from './types';

export function FadingTop({ fadeHeight, style, ...props }: FadingTopProps) {
  const maskImage = `linear-gradient(to bottom, transparent, #000 ${fadeHeight * 100}%)`;
  return <View {...props} style={[style, { maskImage } as ViewStyle]} />;
}
