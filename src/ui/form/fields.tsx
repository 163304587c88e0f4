/*
 * Provides the labelled parts of a form: the star, a label above any field, a ready text input and
 * a message line. LabeledInput builds on FormField and puts a SingleLineTextInput inside a
 * FieldFrame.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { PALETTE } from '@/ui/look/colors';
import { Text, type TextProps } from '@/ui/text/Text';

export const RequiredStar = ({ style }: Pick<TextProps, 'style'>) => (
  <Text variant="footnote" aria-hidden style={[styles.star, style]}>
    *
  </Text>
);

interface FieldProps {
  label: string;
  required?: boolean;
}

/**
 * The label is only drawn above the children and not tied to them, so a field placed here needs
 * its own accessibility label.
 */
export const FormField = ({ label, required, children }: FieldProps & { children: ReactNode }) => (
  <View style={styles.field}>
    <View style={styles.labelRow}>
      {required && <RequiredStar />}
      <Text variant="footnote" weight="medium" style={styles.label}>
        {label}
      </Text>
    </View>
    {children}
  </View>
);

/**
 * By default the return key submits without taking the focus away, so the caller can move it to
 * the next field. The style comes after the spread, so one passed in has no effect.
 */
export const LabeledInput = ({
  label,
  required,
  ...input
}: FieldProps & ComponentProps<typeof SingleLineTextInput>) => (
  <FormField label={label} required={required}>
    <FieldFrame style={styles.frame}>
      <SingleLineTextInput
        accessibilityLabel={label}
        returnKeyType="next"
        submitBehavior="submit"
        {...input}
        style={styles.input}
      />
    </FieldFrame>
  </FormField>
);

const SUCCESS = '#0B7A4B';

/**
 * Null and an empty string both draw nothing. Any other text has the alert role, in the danger
 * colour unless isSuccess is set.
 */
export const FormMessage = ({
  text,
  isSuccess,
  testID,
}: {
  text: string | null;
  isSuccess?: boolean;
  testID?: string;
}) =>
  text ? (
    <Text
      variant="footnote"
      weight="medium"
      role="alert"
      testID={testID}
      style={{ color: isSuccess ? SUCCESS : PALETTE.danger }}
    >
      {text}
    </Text>
  ) : null;

/**
 * With the frame's border of 1 on each side the input is 46 + 2 = 48 high, and the radius of 24
 * rounds its ends fully.
 */
const styles = StyleSheet.create({
  field: { gap: 6 },
  labelRow: { flexDirection: 'row', gap: 3 },
  star: { color: PALETTE.danger },
  label: { flexShrink: 1, color: PALETTE.inkSoft },
  frame: { borderRadius: 24, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  input: { minHeight: 46, paddingHorizontal: 16, fontSize: 15 },
});
