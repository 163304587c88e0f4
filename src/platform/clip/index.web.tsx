import { View, type ViewStyle } from 'react-native';
import type { ClipProps } from './types';

export const Clip = ({ outline, style, ...props }: ClipProps) => (
  <View {...props} style={[style, { clipPath: `path("${outline}")` } as ViewStyle]} />
);
