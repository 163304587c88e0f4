/*
 * Gives form fields their shared translucent, rounded box, and passes on the label component under
 * a profile name.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export { FormFieldLabel as ProfileFormFieldLabel } from '@/ui/FormScreen';

interface ProfileFormGlassFieldProps {
  children: ReactNode;
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * The caller's style comes last and so wins over the base and the compact padding. Compact takes 1
 * off above and below, 12 instead of 13.
 */
export const ProfileFormGlassField = ({
  children,
  compact = false,
  style,
  testID,
}: ProfileFormGlassFieldProps) => (
  <View style={[styles.field, compact && styles.compact, style]} testID={testID}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  field: {
    paddingHorizontal: 16,
    paddingVertical: 13,
    borderRadius: 20,
    borderCurve: 'continuous',
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.5)',
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  compact: { paddingVertical: 12 },
});
