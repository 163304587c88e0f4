import MaskedView from '@react-native-masked-view/masked-view';
import { View } from 'react-native';
import { DOWNWARDS, Gradient } from '../gradient';
import type { TextGradientProps } from './types';

// Paints a text from left to right, or from its top down.
export const TextGradient = ({ colors, to = 'right', children }: TextGradientProps) => (
  <MaskedView maskElement={children}>
    <Gradient colors={colors} {...(to === 'bottom' ? DOWNWARDS : {})}>
      <View style={{ opacity: 0 }}>{children}</View>
    </Gradient>
  </MaskedView>
);
