/*
 * Shows a short text that can be pressed like a button.
 */
import { StyleSheet } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * A style from the caller goes to the pressable around the text, so it can place the link but not
 * recolour its letters.
 */
export const TextLink = ({
  label,
  ...press
}: { label: string } & Pick<PressableProps, 'analytics' | 'onPress' | 'testID' | 'style'>) => (
  <Pressable {...press} accessibilityRole="button" hitSlop={12}>
    <Text variant="footnote" weight="semiBold" style={styles.label}>
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({ label: { color: PALETTE.brand } });
