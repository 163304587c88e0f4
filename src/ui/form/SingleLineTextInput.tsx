/*
 * Wraps TextField as an input that stays on one line and fills the frame around it unless its
 * style sets a height.
 */
import type { Ref } from 'react';
import { StyleSheet, type TextInputInstance, type TextInputProps } from 'react-native';
import { PALETTE } from '../look/colors';
import { FONT_FAMILY } from '../look/fonts';
import { TextField } from './TextField';

interface SingleLineTextInputProps extends TextInputProps {
  ref?: Ref<TextInputInstance>;
}

/**
 * Props before the spread are defaults that a caller may replace; those after it hold the field to
 * one line. A submitBehavior of "submit" gives blurOnSubmit false, "blurAndSubmit" gives true, and
 * none leaves it undefined.
 */
export const SingleLineTextInput = ({ style, submitBehavior, ...props }: SingleLineTextInputProps) => (
  <TextField
    submitBehavior={submitBehavior}
    // Browsers know only this.
    blurOnSubmit={submitBehavior && submitBehavior === 'blurAndSubmit'}
    placeholderTextColor={PALETTE.greyDark}
    textAlignVertical="center"
    {...props}
    multiline={false}
    numberOfLines={1}
    scrollEnabled={false}
    style={[styles.input, !hasHeight(style) && styles.fillingFrame, style]}
  />
);

/**
 * Flattens first, since the style may be a nested array or undefined. Either height or minHeight
 * counts, and then the filling style is left out.
 */
const hasHeight = (style: SingleLineTextInputProps['style']) => {
  const { height, minHeight } = StyleSheet.flatten(style) ?? {};
  return height !== undefined || minHeight !== undefined;
};

/**
 * The filling style takes no more room than a plain line: 48 - 12 - 12 = 24.
 */
const styles = StyleSheet.create({
  input: {
    minHeight: 24,
    padding: 0,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
    includeFontPadding: false,
    lineHeight: 24,
  },
  // Khmer letters reach below their line, where a field draws nothing. And people tap anywhere in the frame around it.
  fillingFrame: { minHeight: 48, marginVertical: -12 },
});
