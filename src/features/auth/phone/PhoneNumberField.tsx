/*
 * Draws the phone number line: a country button, the number field and a send button in one frame,
 * with the error text below. The number and the country belong to the host; an edit or a press
 * goes out through a callback, and the result comes back as props. A code can be asked for in two
 * ways, with the send button or the keyboard's done key, and isSendDisabled shuts both.
 */
import { StyleSheet, View } from 'react-native';
import { useDigitCaret } from '@/platform/digit-caret';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { TextField } from '@/ui/form/TextField';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronDown } from '@/ui/pictures/glyphs/chevron-down';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { PhoneCountry } from '../countries/phone-countries';
import { FieldLabel } from './FieldLabel';
import { loginPhoneFlowStyles } from './phone-flow-styles';

interface PhoneNumberFieldProps {
  label: string;
  /**
   * An empty or missing text makes the label count as required, so this one prop settles both the
   * mark and the wording.
   */
  optionalLabel?: string;
  /**
   * Handed to the field as it is. The dial code is drawn apart from it and isn't added here, and
   * an empty string brings up the placeholder.
   */
  phoneNumber: string;
  phonePlaceholder: string;
  selectedCountry: PhoneCountry;
  sendOtpLabel: string;
  isSendDisabled: boolean;
  /**
   * Its colour wins when isSendDisabled is set as well, because its style comes last in the
   * button's list.
   */
  isSendOtpLoading: boolean;
  /**
   * An empty string counts as no error: the frame keeps its usual border and no alert is drawn.
   */
  phoneErrorText?: string;
  onCountryPress: () => void;
  /**
   * Gets the field's text with no check made here, so the host decides which characters and
   * lengths count.
   */
  onPhoneChange: (text: string) => void;
  onSendOtp: () => void;
}

export function PhoneNumberField({
  label,
  optionalLabel,
  phoneNumber,
  phonePlaceholder,
  selectedCountry,
  sendOtpLabel,
  isSendDisabled,
  isSendOtpLoading,
  phoneErrorText,
  onCountryPress,
  onPhoneChange,
  onSendOtp,
}: PhoneNumberFieldProps) {
  const numberInput = useDigitCaret();
  // The placeholder is a Text laid over the field, not the field's own placeholder. It ignores
  // touches, so a tap on it still reaches the field, and its left offset of 6 matches the
  // container's left padding. The country button shows just the dial code, so its accessibility
  // label adds the country's name. The send button may take up to 40% of the frame's width, and
  // the number's container, with flex 1 and minWidth 0, gets what is left.
  return (
    <View>
      <FieldLabel label={label} isRequired={!optionalLabel} optionalLabel={optionalLabel} />
      <FieldFrame style={[loginPhoneFlowStyles.field, phoneErrorText ? styles.fieldWithError : null]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${selectedCountry.name} ${selectedCountry.dialCode}`}
          analytics="auth.login_phone_panel.open_country_code_picker"
          onPress={onCountryPress}
          style={styles.country}
        >
          <Text style={styles.dialCode}>{selectedCountry.dialCode}</Text>
          <View style={styles.countryArrow}>
            <Glyph of={chevronDown} size={11} color={PALETTE.brandDeep} />
          </View>
        </Pressable>
        <View style={styles.separator} />
        <View style={styles.number}>
          <TextField
            ref={numberInput}
            accessibilityLabel={label}
            autoComplete="tel"
            keyboardType="phone-pad"
            onChangeText={onPhoneChange}
            onSubmitEditing={isSendDisabled ? undefined : () => onSendOtp()}
            returnKeyType="done"
            style={loginPhoneFlowStyles.input}
            submitBehavior="blurAndSubmit"
            testID="auth.login_phone_panel.phone_number"
            value={phoneNumber}
          />
          {phoneNumber === '' && (
            <View style={styles.overField}>
              <Text numberOfLines={1} style={styles.placeholder}>
                {phonePlaceholder}
              </Text>
            </View>
          )}
        </View>
        <Pressable
          accessibilityRole="button"
          accessibilityState={{ busy: isSendOtpLoading, disabled: isSendDisabled }}
          analytics="auth.login_phone_panel.send_otp"
          disabled={isSendDisabled}
          onPress={onSendOtp}
          style={[styles.send, isSendDisabled && styles.sendDisabled, isSendOtpLoading && styles.sendLoading]}
        >
          <Text numberOfLines={1} style={styles.sendLabel}>
            {sendOtpLabel}
          </Text>
        </Pressable>
      </FieldFrame>
      {phoneErrorText ? (
        <Text role="alert" style={[loginPhoneFlowStyles.errorText, styles.error]}>
          {phoneErrorText}
        </Text>
      ) : null}
    </View>
  );
}

// The gaps are small: on a small phone, a whole number has to fit beside the longest label.
const styles = StyleSheet.create({
  fieldWithError: { borderColor: '#F41F52' },
  country: {
    minWidth: 50,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingLeft: 10,
    paddingRight: 6,
  },
  dialCode: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 15, lineHeight: 22 },
  countryArrow: {
    width: 16,
    height: 16,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(160, 71, 255, 0.14)',
  },
  separator: { width: 1, height: 16, backgroundColor: '#CFC7DA' },
  number: { flex: 1, minWidth: 0, height: '100%', justifyContent: 'center', paddingLeft: 6, marginRight: 4 },
  overField: { position: 'absolute', left: 6, right: 4, pointerEvents: 'none' },
  placeholder: {
    color: PALETTE.greyDark,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
    lineHeight: 24,
  },
  send: {
    minHeight: 34,
    maxWidth: '40%',
    marginRight: 6,
    paddingHorizontal: 9,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PALETTE.ink,
  },
  sendDisabled: { backgroundColor: '#A9A3B3' },
  sendLoading: { backgroundColor: PALETTE.grey },
  sendLabel: { color: PALETTE.white, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 13, lineHeight: 20 },
  error: { marginTop: 6, marginLeft: 14 },
});
