import MaskedView from '@react-native-masked-view/masked-view';
import { StyleSheet, View } from 'react-native';
import { DOWNWARDS, Gradient } from '../gradient';
import type { TextGradientProps } from './types';

// Paints a text from left to right, or from its top down.
export const TextGradient = ({ colors, to = 'right', children }: TextGradientProps) => (
  <MaskedView maskElement={<View style={styles.room}>{children}</View>} style={styles.frame}>
    <Gradient colors={colors} style={styles.room} {...(to === 'bottom' ? DOWNWARDS : {})}>
      <View style={styles.measure}>{children}</View>
    </Gradient>
  </MaskedView>
);

// Thai and Khmer reach above and below their line, where there would be no paint.
const ROOM = 8;

const styles = StyleSheet.create({
  frame: { marginVertical: -ROOM },
  room: { paddingVertical: ROOM },
  measure: { opacity: 0 },
});
