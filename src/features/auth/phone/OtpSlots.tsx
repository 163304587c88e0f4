/*
 * Shows a one-time code as a row of slots, with one invisible text field lying over the whole row.
 * The field holds the joined digits and reports edits through OtpInput; the host turns them into a
 * new digits array, which comes back as the text in the slots. Without an OtpInput, just the row
 * is drawn.
 */
import {
  Animated,
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  View,
  type ViewStyle,
} from 'react-native';
import { TextField } from '@/ui/form/TextField';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

export interface OtpInput {
  inputRef: (input: TextInputInstance | null) => void;
  /**
   * Gets the field's whole text after an edit, not the single digit typed.
   */
  onChange: (text: string) => void;
  onKeyPress: (key: string) => void;
  onFocus: () => void;
  onBlur: () => void;
  onPress: () => void;
}

interface OtpSlotsProps {
  /**
   * These need filling from the left: the field holds them joined, so '1', '', '3' would become
   * the text 13 and lose the gap.
   */
  digits: readonly string[];
  error?: boolean;
  focused?: boolean;
  // Without it the row is a preview that takes no touch.
  input?: OtpInput;
  animatedStyle?: StyleProp<ViewStyle>;
}

export function OtpSlots({ digits, error = false, focused = false, input, animatedStyle }: OtpSlotsProps) {
  // The first empty slot is the active one: with '4', '2', '', '', '', '' it is index 2. A full
  // row gives -1, and then the last slot, index 5 of six, stays marked.
  const firstEmpty = digits.indexOf('');
  const activeSlot = firstEmpty < 0 ? digits.length - 1 : firstEmpty;
  // The error border goes on every slot and wins over the active one. The row is hidden from
  // screen readers; in the live version the text field carries the digits for them.
  const cells = (
    <Animated.View aria-hidden style={[styles.row, animatedStyle]}>
      {digits.map((digit, slot) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a slot is its place
          key={slot}
          style={[styles.cell, error ? styles.wrong : focused && slot === activeSlot && styles.active]}
        >
          <Text style={[styles.digit, digit === '' && styles.empty]}>{digit || '-'}</Text>
        </View>
      ))}
    </Animated.View>
  );
  if (!input) return cells;

  // The wrapper is kept out of keyboard focus, so tabbing goes to the text field and doesn't stop
  // twice.
  return (
    <Pressable
      activeOpacity={1}
      analytics="auth.login_otp_panel.focus_otp_input"
      focusable={false}
      tabIndex={-1}
      onPress={input.onPress}
    >
      {cells}
      <TextField
        ref={input.inputRef}
        accessibilityLabel="otp-hidden-input"
        autoComplete="one-time-code"
        caretHidden
        disableFullscreenUI
        importantForAutofill="yes"
        keyboardType="number-pad"
        onBlur={input.onBlur}
        onChangeText={input.onChange}
        onFocus={input.onFocus}
        onKeyPress={(event) => input.onKeyPress(event.nativeEvent.key)}
        returnKeyType="done"
        selectionColor="transparent"
        style={styles.hiddenInput}
        submitBehavior="blurAndSubmit"
        testID="auth.login_otp_panel.code"
        textContentType="oneTimeCode"
        value={digits.join('')}
      />
    </Pressable>
  );
}

/**
 * The field is stretched over the row with transparent text and background, so the slots show
 * through it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  cell: {
    flex: 1,
    height: 47,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1,
    borderColor: PALETTE.fieldEdge,
    backgroundColor: 'rgba(255, 255, 255, 0.66)',
  },
  active: { borderWidth: 2, borderColor: PALETTE.brandBright },
  wrong: { borderWidth: 2, borderColor: '#F94343' },
  digit: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsBold, fontSize: 16, lineHeight: 24 },
  empty: { color: '#A9A3B3' },
  hiddenInput: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    backgroundColor: 'transparent',
    fontSize: 1,
  },
});
