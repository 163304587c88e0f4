import MaskedView from '@react-native-masked-view/masked-view';
import { View } from 'react-native';
import { Gradient } from '../gradient';
import type { TextGradientProps } from './types';

// Paints a text from left to right.
export const TextGradient = ({ colors, children }: TextGradientProps) => (
  <MaskedView maskElement={children}>
    <Gradient colors={colors}>
      <View style={{ opacity: 0 }}>{children}</View>
    </Gradient>
  </MaskedView>
);
