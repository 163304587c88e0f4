/*
 * Draws the main button that both popups share. It accepts the full PopupProps, so each popup can
 * spread its own props into it.
 */
import { StyleSheet } from 'react-native';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { PopupProps } from './presentation';

/**
 * While disabled, it takes no press and fades to 60 percent. Left undefined, the flag adds an
 * empty style entry, which React Native skips.
 */
export const PopupAction = ({ actionLabel, onOpen, disabled }: PopupProps) => (
  <Pressable accessibilityRole="button" analytics="marketing.popup.open" disabled={disabled} onPress={onOpen}>
    <Gradient
      colors={['#C079FF', '#9A4AFF']}
      {...DOWNWARDS}
      style={[styles.face, disabled && styles.waiting]}
    >
      <Text weight="bold" numberOfLines={1} style={styles.label}>
        {actionLabel}
      </Text>
    </Gradient>
  </Pressable>
);

/**
 * A radius of half the height gives round ends; a long label is cut to one line, as the height is
 * fixed.
 */
const styles = StyleSheet.create({
  face: {
    height: 46,
    borderRadius: 23,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  waiting: { opacity: 0.6 },
  label: { fontSize: 18, lineHeight: 28, color: PALETTE.white },
});
