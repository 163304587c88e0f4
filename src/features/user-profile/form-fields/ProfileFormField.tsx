/*
 * Gives the fields of profile forms their look on top of the shared frame, and passes on the
 * shared label under a profile name.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FieldFrame } from '@/ui/form/FieldFrame';

export { FormFieldLabel as ProfileFormFieldLabel } from '@/ui/form/FormScreen';

interface ProfileFormGlassFieldProps {
  children: ReactNode;
  compact?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * The caller's style comes last and wins: with `compact` and a `paddingVertical` of 8, as the
 * birth input has it, 8 beats 12, which beats 13.
 */
export const ProfileFormGlassField = ({
  children,
  compact = false,
  style,
  testID,
}: ProfileFormGlassFieldProps) => (
  <FieldFrame style={[styles.field, compact && styles.compact, style]} testID={testID}>
    {children}
  </FieldFrame>
);

const styles = StyleSheet.create({
  field: {
    paddingHorizontal: 16,
    paddingVertical: 13,
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  compact: { paddingVertical: 12 },
});
