/*
 * Connects the phone code flow to React: it supplies the real services, passes on new options
 * after a render and returns the flow's methods and state as one object. The wait for the next
 * code comes from the cooldown store, which lives outside the component, so it outlasts an
 * unmount.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useStore } from 'zustand';
import { useCountdown } from '@/core/time/countdown';
import {
  ensureAuthFlow,
  finishAuthFlow,
  linkPhoneAccount,
  loadPhoneSignInAhead,
  sendPhoneOtp,
  verifyPhoneOtp,
} from '@/services/auth';
import { recordAuthBreadcrumb, recordAuthFailure } from '../session/auth-observability';
import { completeAcceptedLogin, handleAuthLoginResult } from '../session/login-session';
import { createPhoneCodeFlow, getCooldownKey, getInvitationEligibility } from './phone-code-flow';
import type { PhoneCodeFlowOptions, PhoneCodeFlowServices } from './phone-code-flow.types';
import { usePhoneOtpCooldownStore } from './phone-otp-cooldown.store';

const services: PhoneCodeFlowServices = {
  now: Date.now,
  cooldowns: {
    // A number without a recorded wait gets 0, a deadline long past.
    getDeadline: (key) => usePhoneOtpCooldownStore.getState().deadlines[key] ?? 0,
    setDeadline: (key, deadline) => usePhoneOtpCooldownStore.getState().setDeadline(key, deadline),
  },
  dismissKeyboard: () => Keyboard.dismiss(),
  ensureAuthFlow,
  finishAuthFlow,
  sendPhoneOtp,
  verifyPhoneOtp,
  linkPhoneAccount,
  completeAcceptedLogin,
  handleAuthLoginResult,
  recordAuthBreadcrumb,
  recordAuthFailure,
};

export function useEmbeddedPhoneAuthFlow(options: PhoneCodeFlowOptions) {
  // The initializer runs once per mount, so one flow keeps its state across renders; later options
  // reach it through setOptions.
  const [flow] = useState(() => createPhoneCodeFlow(services, options));
  const state = useStore(flow.store);
  const cooldownKey = getCooldownKey(options.selectedCountry, state.phoneNumber);
  const remainingSeconds = useCountdown(usePhoneOtpCooldownStore(({ deadlines }) => deadlines[cooldownKey]));

  // Has no dependency list on purpose: callbacks in the options may be new after a render.
  // setOptions compares country, mode and stage itself, so a repeat merely swaps the object.
  useEffect(() => flow.setOptions(options));
  // On unmount, requests still running are dropped and their answers ignored.
  useEffect(() => flow.abandon, [flow]);

  // While the user types a number.
  const isOpen = options.stage !== 'social';
  useEffect(() => {
    if (isOpen) loadPhoneSignInAhead();
  }, [isOpen]);

  const eligibility = getInvitationEligibility(state, options);
  // Before a code is sent, eligibility is null in plain sign-in. The field is then not enabled,
  // but it isn't shown grey either.
  const isEligibilityKnown = options.bindingMode || (options.stage === 'otp' && state.sentCode !== null);
  return {
    ...flow,
    ...state,
    remainingSeconds,
    isSendingOtp: state.sending !== 'none',
    isVerifying: state.verifying !== 'none',
    isInvitationCodeEnabled: eligibility === 'eligible',
    visuallyDisableInvitationCode: isEligibilityKnown && eligibility !== 'eligible',
  };
}
