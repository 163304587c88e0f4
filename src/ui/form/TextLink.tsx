import { StyleSheet } from 'react-native';
import { PALETTE } from '@/ui/colors';
import { Pressable, type PressableProps } from '@/ui/Pressable';
import { Text } from '@/ui/Text';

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
