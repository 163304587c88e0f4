/*
 * Paints the gradient as a view's background, clips it to the letters and makes their own fill
 * transparent, so that it shows.
 */
import { View, type ViewStyle } from 'react-native';
import type { TextGradientProps } from './types';

export const TextGradient = ({ colors, to = 'right', children }: TextGradientProps) => (
  <View
    style={
      {
        backgroundImage: `linear-gradient(to ${to}, ${colors.join(', ')})`,
        backgroundClip: 'text',
        WebkitTextFillColor: 'transparent',
      } as ViewStyle
    }
  >
    {children}
  </View>
);
