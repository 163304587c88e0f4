import MaskedView from '@react-native-masked-view/masked-view';
import { View } from 'react-native';
import { Gradient } from '../gradient';
import type { TextGradientProps } from './types';

const DOWN = { start: { x: 0.5, y: 0 }, end: { x: 0.5, y: 1 } };

// Paints a text from left to right, or from its top down.
export const TextGradient = ({ colors, to = 'right', children }: TextGradientProps) => (
  <MaskedView maskElement={children}>
    <Gradient colors={colors} {...(to === 'bottom' ? DOWN : {})}>
      <View style={{ opacity: 0 }}>{children}</View>
    </Gradient>
  </MaskedView>
);
