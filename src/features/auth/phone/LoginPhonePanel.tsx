/*
 * Draws the phone login form from the title down to the buttons and keeps no form values of its
 * own: they come in as props, and edits go back through callbacks. otpActive splits it into two
 * stages. Before it is true, the code row is a preview, the agreement row may show and the main
 * button calls onContinue. After that, the row takes digits, the agreement row goes away and the
 * same button calls onVerify. optionalInfoMode is separate from the stages: it moves the
 * invitation field above the phone number and passes the code label as not required.
 */
import { StyleSheet, View } from 'react-native';
import { formatDuration } from '@/core/time/duration';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { PhoneCountry } from '../countries/phone-countries';
import { FieldLabel } from './FieldLabel';
import { InvitationCodeField } from './InvitationCodeField';
import { LoginPhoneHeader } from './LoginPhoneHeader';
import { type OtpInput, OtpSlots } from './OtpSlots';
import { PhoneAgreementRow, type PhoneAgreementRowProps } from './PhoneAgreementRow';
import { PhoneNumberField } from './PhoneNumberField';
import { loginPhoneFlowStyles } from './phone-flow-styles';
import { useShake } from './use-shake';

/**
 * Six empty strings make OtpSlots draw six dashes. The preview uses these instead of otpDigits, so
 * digits the host still holds don't show before otpActive is true.
 */
const NO_DIGITS = ['', '', '', '', '', ''];

// Only a host that asks for the agreement elsewhere does without its row.
type AgreementProps = { showAgreement: false } | ({ showAgreement?: true } & PhoneAgreementRowProps);

/**
 * A host either passes showAgreement as false or has to supply the whole set of agreement props.
 * Leaving showAgreement out counts as true, so the panel compares it with false instead of testing
 * for truth, which also lets TypeScript narrow the props before they are spread into the row.
 */
type LoginPhonePanelProps = PhoneFormProps & AgreementProps;

interface PhoneFormProps {
  titleLineOne: string;
  titleLineTwo: string;
  phoneNumberLabel: string;
  phoneOptionalLabel?: string;
  phonePlaceholder: string;
  sendOtpLabel: string;
  phoneErrorText?: string;
  verificationCodeLabel: string;
  verifyErrorText?: string;
  invitationCodeLabel: string;
  invitationOptionalLabel: string;
  invitationPlaceholder: string;
  primaryActionLabel: string;
  skipActionLabel?: string;
  skipActionAnalytics?: AnalyticsId;

  phoneNumber: string;
  selectedCountry: PhoneCountry;
  /**
   * One entry per slot, with an empty string for a slot not yet filled. The length of the array
   * sets how many slots are drawn once otpActive is true.
   */
  otpDigits: readonly string[];
  /**
   * Zero or less hides the countdown line, whichever stage the form is in.
   */
  countdownSeconds: number;
  invitationCode: string;

  // Whether the code is being entered; before that its row is only a preview.
  otpActive: boolean;
  isSendDisabled: boolean;
  /**
   * Doesn't block a press by itself; isSendDisabled does that, so a host that wants no second
   * request while one is running sets both.
   */
  isSendOtpLoading: boolean;
  isVerifying: boolean;
  isOtpInputFocused: boolean;
  /**
   * Turns the slots red and starts the shake, while verifyErrorText supplies the message. Setting
   * one doesn't bring the other.
   */
  hasOtpError: boolean;
  isInvitationCodeEnabled: boolean;
  /**
   * Has an effect just while isInvitationCodeEnabled is false; an enabled field is not told to
   * look disabled, whatever this says.
   */
  visuallyDisableInvitationCode: boolean;
  /**
   * Read before otpActive is true; from then on, isVerifying alone decides whether the main button
   * is disabled.
   */
  isContinueDisabled?: boolean;
  // Puts the invitation code first and asks for nothing.
  optionalInfoMode?: boolean;
  showInvitationCode?: boolean;

  otpInput: OtpInput;
  onBack: () => void;
  onCountryPress: () => void;
  onPhoneChange: (text: string) => void;
  onSendOtp: () => void;
  onInvitationCodeChange: (text: string) => void;
  /**
   * Leaving it out disables the main button until otpActive is true.
   */
  onContinue?: () => void;
  onVerify: () => void;
  /**
   * The skip button needs both this and a non-empty skipActionLabel.
   */
  onSkip?: () => void;
}

export function LoginPhonePanel(props: LoginPhonePanelProps) {
  const { countdownSeconds, optionalInfoMode = false, otpActive, showInvitationCode = true } = props;
  // Called in both stages, since a hook can't sit behind a condition, though the style goes to the
  // live row alone.
  const shake = useShake(props.hasOtpError);

  // Built once and placed at one of two spots below, so both orders get the same props. With
  // showInvitationCode false the value is false, which React renders as nothing.
  const invitationField = showInvitationCode && (
    <InvitationCodeField
      label={props.invitationCodeLabel}
      optionalLabel={props.invitationOptionalLabel}
      placeholder={props.invitationPlaceholder}
      value={props.invitationCode}
      onChangeText={props.onInvitationCodeChange}
      disabled={!props.isInvitationCodeEnabled}
      visuallyDisabled={!props.isInvitationCodeEnabled && props.visuallyDisableInvitationCode}
    />
  );

  return (
    <View style={styles.panel}>
      <LoginPhoneHeader
        titleLineOne={props.titleLineOne}
        titleLineTwo={props.titleLineTwo}
        onBack={props.onBack}
        backAnalytics={otpActive ? 'auth.login_otp_panel.back' : 'auth.login_phone_panel.back'}
      />
      {optionalInfoMode && invitationField}
      <PhoneNumberField
        label={props.phoneNumberLabel}
        optionalLabel={props.phoneOptionalLabel}
        phoneNumber={props.phoneNumber}
        phonePlaceholder={props.phonePlaceholder}
        selectedCountry={props.selectedCountry}
        sendOtpLabel={props.sendOtpLabel}
        isSendDisabled={props.isSendDisabled}
        isSendOtpLoading={props.isSendOtpLoading}
        phoneErrorText={props.phoneErrorText}
        onCountryPress={props.onCountryPress}
        onPhoneChange={props.onPhoneChange}
        onSendOtp={props.onSendOtp}
      />
      <View style={styles.code}>
        <FieldLabel label={props.verificationCodeLabel} isRequired={!optionalInfoMode} />
        {otpActive ? (
          <OtpSlots
            digits={props.otpDigits}
            error={props.hasOtpError}
            focused={props.isOtpInputFocused}
            input={props.otpInput}
            animatedStyle={shake}
          />
        ) : (
          <OtpSlots digits={NO_DIGITS} />
        )}
        {countdownSeconds > 0 && <Text style={styles.countdown}>{formatDuration(countdownSeconds)}</Text>}
      </View>
      {!optionalInfoMode && invitationField}
      {otpActive && props.verifyErrorText ? (
        <Text role="alert" style={[loginPhoneFlowStyles.errorText, styles.verifyError]}>
          {props.verifyErrorText}
        </Text>
      ) : null}
      {props.showAgreement !== false && !otpActive && <PhoneAgreementRow {...props} />}
      <Actions {...props} />
    </View>
  );
}

/**
 * One button serves both stages, so its handler, analytics id and disabled rule all switch on
 * otpActive together. The label doesn't: the host changes primaryActionLabel itself.
 */
function Actions({
  otpActive,
  isVerifying,
  isContinueDisabled = false,
  onContinue,
  onVerify,
  primaryActionLabel,
  onSkip,
  skipActionLabel,
  skipActionAnalytics = 'auth.login_phone_panel.skip_phone_binding',
}: LoginPhonePanelProps) {
  // With otpActive false, a missing onContinue disables the button even if isContinueDisabled is
  // false. With otpActive true and isVerifying false it can be pressed whatever those two say,
  // also with a half-filled code, because the number of digits isn't looked at here.
  const isDisabled = otpActive ? isVerifying : !onContinue || isContinueDisabled;
  return (
    <View style={styles.actions}>
      <View style={isDisabled && styles.disabled}>
        <Pressable
          accessibilityRole="button"
          accessibilityState={{ busy: isVerifying, disabled: isDisabled }}
          analytics={otpActive ? 'auth.login_otp_panel.verify_otp' : 'auth.login_phone_panel.continue'}
          disabled={isDisabled}
          onPress={otpActive ? onVerify : onContinue}
          style={styles.primary}
        >
          <Text numberOfLines={1} style={styles.primaryLabel}>
            {primaryActionLabel}
          </Text>
        </Pressable>
      </View>
      {skipActionLabel && onSkip ? (
        <Pressable
          accessibilityRole="button"
          analytics={skipActionAnalytics}
          hitSlop={10}
          onPress={onSkip}
          style={styles.skip}
        >
          <Text style={styles.skipLabel}>{skipActionLabel}</Text>
        </Pressable>
      ) : null}
    </View>
  );
}

/**
 * The dimming sits on a View around the button, so it covers background and label together. The
 * corner radius of 26 is half the button's minimum height of 52, which gives round ends at that
 * height.
 */
const styles = StyleSheet.create({
  panel: { gap: 16 },
  code: { gap: 4 },
  countdown: {
    marginTop: 4,
    color: PALETTE.brand,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
  },
  verifyError: { textAlign: 'center' },
  actions: { gap: 20, marginTop: 8 },
  disabled: { opacity: 0.7 },
  primary: {
    minHeight: 52,
    borderRadius: 26,
    paddingHorizontal: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PALETTE.ink,
  },
  primaryLabel: { color: PALETTE.white, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 16, lineHeight: 24 },
  skip: { alignSelf: 'center' },
  skipLabel: { color: PALETTE.greyDark, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 14, lineHeight: 21 },
});
