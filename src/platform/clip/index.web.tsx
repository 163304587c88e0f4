import { View, type ViewStyle } from 'react-native';
import type { ClipProps } from './types';

export const Clip = ({ outline, style, ...props }: ClipProps) => (
  <View {...props} style={[style, { clipPath: `path("${outline}")` } as ViewStyle]} />
);

// A browser scrolls a box whose overflow is only hidden, as soon as something outside it takes the focus.
export const CLIPPED = { overflow: 'clip' } as unknown as ViewStyle;
