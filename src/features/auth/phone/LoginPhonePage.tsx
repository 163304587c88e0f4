/*
 * Joins the phone code flow to the screen, for plain sign-in, for a number asked for by a social
 * sign-in and for linking one to an account. The hook holds the input and the requests, while the
 * stage belongs to the parent: a sent code only calls onCodeSent, and the new stage comes back as
 * a prop. Failed sends end in a toast or a dialog; a refused code is explained in a sheet or under
 * the digits, depending on the error.
 */
import { useState } from 'react';
import { useTranslation } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { showErrorToast } from '@/store/toast.store';
import { rememberPhoneCountry, resolveInitialPhoneCountry } from '../countries/initial-phone-country';
import { LoginCountrySheet } from '../countries/LoginCountrySheet';
import { type PhoneCountry, requestNumberOf } from '../countries/phone-countries';
import type { LoginStage } from '../one-time-code/phone-code-flow.types';
import { getSendOtpErrorMessage } from '../one-time-code/send-otp-error-message';
import { useEmbeddedPhoneAuthFlow } from '../one-time-code/use-embedded-phone-auth-flow';
import type { VerifyErrorKey } from '../one-time-code/verify-error';
import { SocialBindingDialogs } from '../social/SocialBindingDialogs';
import type { SocialPhoneBinding } from '../social/social-phone-binding';
import { useBindingState } from '../social/use-binding-state';
import type { LegalLinkProps } from '../terms/LegalLink';
import { LoginAuthErrorSheet } from './LoginAuthErrorSheet';
import { LoginPhonePanel } from './LoginPhonePanel';

// These stand in a sheet of their own, the others under the code.
const SHEET_ERRORS: readonly (VerifyErrorKey | null)[] = [
  'loginOtp.otpInvalid',
  'loginOtp.invitationCodeInvalid',
  'loginOtp.phoneBindingConflict',
];

// The code itself isn't at fault.
const INVITATION_ERRORS: readonly (VerifyErrorKey | null)[] = [
  'loginOtp.invitationCodeInvalid',
  'loginOtp.invitationSelfReferral',
  'loginOtp.invitationNotEligible',
];

export interface LoginPhonePageProps {
  stage: LoginStage;
  onCodeSent: () => void;
  onBack: () => void;
  isAccountLink: boolean;
  onAccountLinked: () => void;
  hasAcceptedTerms: boolean;
  // The social sign-in that asks for this phone number, if one does.
  binding: SocialPhoneBinding | null;
  onOpenDocument: LegalLinkProps['onOpen'];
}

/**
 * Without a binding and without account linking this is a plain sign-in; both of those turn on the
 * flow's binding mode.
 */
export function LoginPhonePage({
  stage,
  onCodeSent,
  onBack,
  isAccountLink,
  onAccountLinked,
  hasAcceptedTerms,
  binding,
  onOpenDocument,
}: LoginPhonePageProps) {
  const { t } = useTranslation('auth');
  const { hasAgreed, isSettling } = useBindingState(binding);
  // False without a binding. TypeScript also narrows binding through this constant, which is why
  // onSkip below can read binding.askToSkip without a check for null.
  const isPhoneOptional = binding !== null && !binding.isPhoneRequired;
  const title = binding?.isPhoneRequired ? 'socialBindingTitle' : 'title';
  // The function itself is passed, so the first country is worked out once on mount and not on
  // each render.
  const [selectedCountry, setSelectedCountry] = useState(resolveInitialPhoneCountry);
  const [isCountrySheetOpen, setCountrySheetOpen] = useState(false);
  // Account linking has no binding, so its eligibility is undefined and the flow reads it as
  // 'locked': no invitation code is sent along. Terms count as accepted if that happened before
  // this page or in the binding's dialogs.
  const flow = useEmbeddedPhoneAuthFlow({
    selectedCountry,
    stage,
    bindingMode: isAccountLink || binding !== null,
    bindingFlow: binding?.flow,
    bindingInviteCodeEligibility: binding?.inviteCodeEligibility,
    verifyOtp: binding?.verifyOtp,
    accountLinkMode: isAccountLink,
    onAccountLinkSuccess: onAccountLinked,
    shouldCompletePendingAuthAfterOtp: !isAccountLink && (hasAcceptedTerms || hasAgreed),
  });
  const { verifyError } = flow;
  // Null is in neither list, so without an error the sheet stays hidden.
  const isInSheet = SHEET_ERRORS.includes(verifyError);

  // 'sending' and 'validation-error' need nothing here: the first is a repeated tap, and an
  // invalid number already shows its text through phoneErrorKey.
  const sendCode = async () => {
    const result = await flow.sendOtp();
    if (result.status === 'sent') onCodeSent();
    if (result.status === 'request-failed') showErrorToast(getSendOtpErrorMessage(result.error));
    if (result.status === 'rate-limited') {
      showErrorToast(t('loginOtp.resendWait', { seconds: String(result.retryAfterSeconds) }));
    }
    if (result.status === 'account-disabled') {
      showDialog({
        title: t('sessionAlert.disabledTitle'),
        message: t('loginScreen.accountDisabled'),
        buttons: [{ text: t('sessionAlert.ok') }],
      });
    }
  };

  const hasPhoneNumber = flow.phoneNumber.trim() !== '';
  const invitationCode = flow.invitationCode.trim();
  // Used only where the phone is optional. A typed number goes through the code as usual; without
  // one, the binding is completed with the invitation code alone. The button is disabled while
  // both are empty.
  const proceed = () => (hasPhoneNumber ? sendCode() : binding?.completeWithInvitation(invitationCode));

  // The new country reaches the flow after the next render; setOptions then drops running
  // requests, formats the number anew and clears the code.
  const selectCountry = (country: PhoneCountry) => {
    setSelectedCountry(country);
    setCountrySheetOpen(false);
    rememberPhoneCountry(country);
  };

  // verifyError is the value of this render, so clearing it in the store first doesn't affect the
  // test below. Only a wrong code empties the digits, which also lets the next complete one submit
  // itself where the mode allows; after the other errors the entry is kept.
  const tryAgain = () => {
    flow.clearVerifyError();
    if (verifyError !== 'loginOtp.otpInvalid') return;
    flow.resetOtpEntry();
    flow.focusOtpInput();
  };

  // Where the phone is required the user stays on this stage with the digits intact.
  const closeError = () => {
    flow.clearVerifyError();
    // The number and the invitation can be changed there, or left out.
    if (isPhoneOptional) onBack();
  };

  // isSettling counts as verifying for the panel but not for the button's label. The sheet's title
  // is translated even while hidden, hence the fallback key when there is no error.
  return (
    <>
      <LoginPhonePanel
        showAgreement={false}
        titleLineOne={t(`loginPhone.${title}LineOne`)}
        titleLineTwo={t(`loginPhone.${title}LineTwo`)}
        phoneNumberLabel={t('loginPhone.phoneNumberLabel')}
        phoneOptionalLabel={isPhoneOptional ? t('loginPhone.invitationOptional') : undefined}
        phonePlaceholder={t('loginPhone.phonePlaceholder')}
        sendOtpLabel={t(flow.isSendingOtp ? 'loginPhone.sendOtpLoading' : 'loginPhone.sendOtp')}
        phoneErrorText={flow.phoneErrorKey ? t(flow.phoneErrorKey) : undefined}
        verificationCodeLabel={t('loginPhone.verificationCodeLabel')}
        verifyErrorText={verifyError && !isInSheet ? t(verifyError) : undefined}
        invitationCodeLabel={t('loginPhone.invitationCode')}
        invitationOptionalLabel={t('loginPhone.invitationOptional')}
        invitationPlaceholder={t('loginPhone.invitationPlaceholder')}
        primaryActionLabel={t(getPrimaryActionKey(stage, flow.isVerifying, isPhoneOptional))}
        skipActionLabel={t('loginPhone.skip')}
        phoneNumber={flow.phoneNumber}
        selectedCountry={selectedCountry}
        otpDigits={flow.otpDigits}
        countdownSeconds={flow.remainingSeconds}
        invitationCode={flow.invitationCode}
        otpActive={stage === 'otp'}
        isSendDisabled={flow.isSendingOtp || flow.remainingSeconds > 0}
        isSendOtpLoading={flow.isSendingOtp}
        isVerifying={flow.isVerifying || isSettling}
        isOtpInputFocused={flow.isOtpInputFocused}
        hasOtpError={verifyError !== null && !INVITATION_ERRORS.includes(verifyError)}
        isInvitationCodeEnabled={flow.isInvitationCodeEnabled}
        visuallyDisableInvitationCode={flow.visuallyDisableInvitationCode}
        isContinueDisabled={isSettling || !(hasPhoneNumber || invitationCode)}
        optionalInfoMode={isPhoneOptional}
        showInvitationCode={!isAccountLink}
        otpInput={{
          inputRef: flow.attachOtpInput,
          onChange: flow.handleOtpChange,
          onKeyPress: flow.handleOtpKeyPress,
          onFocus: flow.handleOtpFocus,
          onBlur: flow.handleOtpBlur,
          onPress: flow.focusOtpInput,
        }}
        onBack={onBack}
        onCountryPress={() => setCountrySheetOpen(true)}
        onPhoneChange={flow.handlePhoneChange}
        onSendOtp={sendCode}
        onInvitationCodeChange={flow.setInvitationCode}
        onContinue={isPhoneOptional ? proceed : undefined}
        onVerify={flow.handleVerifyOtp}
        onSkip={isPhoneOptional && !isSettling && !flow.isVerifying ? binding.askToSkip : undefined}
      />
      {binding && <SocialBindingDialogs binding={binding} onOpenDocument={onOpenDocument} />}
      <LoginCountrySheet
        visible={isCountrySheetOpen}
        isWithinReach={stage === 'phone'}
        selectedCountry={selectedCountry}
        onClose={() => setCountrySheetOpen(false)}
        onSelect={selectCountry}
      />
      <LoginAuthErrorSheet
        visible={isInSheet}
        title={t(verifyError ?? 'loginOtp.otpInvalid')}
        body={
          verifyError === 'loginOtp.otpInvalid'
            ? t('loginOtp.otpInvalidBody', { phone: requestNumberOf(selectedCountry, flow.phoneNumber) })
            : undefined
        }
        actionLabel={t('loginOtp.tryAgain')}
        onAction={tryAgain}
        onClose={closeError}
      />
    </>
  );
}

/**
 * At 'otp' a running check comes first, so 'verifying' shows for an optional phone too. When idle,
 * 'otp' gives the primary action, but an optional phone keeps 'continue', as do the other stages.
 */
function getPrimaryActionKey(stage: LoginStage, isVerifying: boolean, isPhoneOptional: boolean) {
  if (stage === 'otp' && isVerifying) return 'loginOtp.verifying';
  return stage === 'otp' && !isPhoneOptional ? 'loginOtp.primaryAction' : 'loginPhone.continue';
}
