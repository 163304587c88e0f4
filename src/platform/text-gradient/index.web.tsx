import { View, type ViewStyle } from 'react-native';
import type { TextGradientProps } from './types';

export const TextGradient = ({ colors, children }: TextGradientProps) => (
  <View
    style={
      {
        backgroundImage: `linear-gradient(to right, ${colors.join(', ')})`,
        backgroundClip: 'text',
        WebkitTextFillColor: 'transparent',
      } as ViewStyle
    }
  >
    {children}
  </View>
);
