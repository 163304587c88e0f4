/*
 * Draws a framed input of several lines with a counter such as 12/200 below it. The caller owns
 * both text and count; the count is shown as given and not worked out from the text.
 */
import type { Ref } from 'react';
import { StyleSheet, type TextInputInstance, type TextInputProps, View, type ViewProps } from 'react-native';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { TextField } from '@/ui/form/TextField';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Text } from '@/ui/text/Text';

interface TextAreaProps extends TextInputProps {
  maxLength: number;
  // The length that the counter shows.
  count: number;
  counterTestID?: string;
  tall?: boolean;
  /**
   * Measures the outer view, which holds the counter as well as the frame.
   */
  onFrameLayout?: ViewProps['onLayout'];
  ref?: Ref<TextInputInstance>;
}

/**
 * Text is cut to maxLength before the caller gets it: with a limit of 200, a change to 230
 * characters arrives as the first 200. Only an explicit editable of false dims the frame.
 */
export const TextArea = ({
  count,
  counterTestID,
  tall,
  onFrameLayout,
  onChangeText,
  ...input
}: TextAreaProps) => (
  <View onLayout={onFrameLayout}>
    <FieldFrame style={[styles.frame, input.editable === false && styles.locked]}>
      <TextField
        multiline
        placeholderTextColor={PALETTE.greyDark}
        textAlignVertical="top"
        {...input}
        onChangeText={(text) => onChangeText?.(text.slice(0, input.maxLength))}
        style={[styles.input, tall && styles.tall]}
      />
    </FieldFrame>
    <Text
      variant="caption1"
      style={styles.counter}
      testID={counterTestID}
    >{`${count}/${input.maxLength}`}</Text>
  </View>
);

/**
 * The tall field has room for two more lines of 22: 104 + 44 = 148.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: 16, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
  locked: { opacity: 0.55 },
  input: {
    height: 104,
    padding: 14,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 15,
    lineHeight: 22,
  },
  tall: { height: 148 },
  counter: { marginTop: 4, color: PALETTE.inkMuted, textAlign: 'right' },
});
