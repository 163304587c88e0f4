import { View, type ViewStyle } from 'react-native';
import type { FadingLeftProps, FadingTopProps } from './types';

const maskOf = (direction: string, share: number) =>
  ({ maskImage: `linear-gradient(to ${direction}, transparent, #000 ${share * 100}%)` }) as ViewStyle;

export const FadingTop = ({ fadeHeight, style, ...props }: FadingTopProps) => (
  <View {...props} style={[style, maskOf('bottom', fadeHeight)]} />
);

export const FadingLeft = ({ fadeWidth, style, ...props }: FadingLeftProps) => (
  <View {...props} style={[style, maskOf('right', fadeWidth)]} />
);
