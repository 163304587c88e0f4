/*
 * Draws a small label of fixed size, its words laid as text over a picture.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import freeLabel from '@/assets/newcomer-consultation/free-label.webp';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';

// It reads the same in every language. Mirrored, its tail is on the right.
export const FreeNowLabel = ({
  mirrored = false,
  style,
}: {
  mirrored?: boolean;
  style?: StyleProp<ViewStyle>;
}) => (
  <View style={[styles.label, style]} testID="newcomer-free-now">
    <Image aria-hidden source={freeLabel} style={[styles.artwork, mirrored && styles.mirrored]} />
    <Text variant="caption2" weight="bold" style={styles.text}>
      FREE NOW
    </Text>
  </View>
);

/**
 * The artwork is positioned absolutely, so it takes no room and the text lies over it in the same
 * 65 by 22 box. The flip belongs to the artwork alone; on the label it would mirror the words too.
 */
const styles = StyleSheet.create({
  label: { width: 65, height: 22, alignItems: 'center', pointerEvents: 'none' },
  artwork: { position: 'absolute', width: 65, height: 22 },
  mirrored: { transform: [{ scaleX: -1 }] },
  text: { color: PALETTE.white, fontSize: 10, lineHeight: 18, fontStyle: 'italic' },
});
