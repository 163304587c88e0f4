import { View, type ViewStyle } from 'react-native';
import type { FadeInFromTopProps } from './types';

export function FadeInFromTop({ fadeHeight, style, ...props }: FadeInFromTopProps) {
  const maskImage = `linear-gradient(to bottom, transparent, #000 ${fadeHeight * 100}%)`;
  return <View {...props} style={[style, { maskImage } as ViewStyle]} />;
}
