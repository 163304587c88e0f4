/*
 * Turns whatever stops the start of a text consultation into one tagged value, and that value into
 * the sentence the user reads. Thrown errors and negative eligibility answers enter by separate
 * functions and leave as the same union, so the caller can handle them alike. The kind picks the
 * wording, and the code tells whether a recharge would help.
 */
import type {
  BillingClientHintFailReasonCode,
  BillingEligibilityResponse,
  BillingRuleSnapshot,
} from '@orlavo/shared-types/billing';
import {
  MASTER_CHAT_SELF_CONSULTATION_MESSAGE,
  masterChatPersonalProfileRequiredErrorResponseSchema,
} from '@orlavo/shared-types/master-chat';
import {
  isInsufficientBalanceBillingCode,
  readBillingFailReasonCode,
  resolveBillingErrorCodeMessage,
  resolveBillingFailReasonMessage,
} from '@/features/billing/public/hints';
import type { Translate } from '@/i18n';
import { ApiError } from '@/services/api';

/**
 * Variants without a code still declare it as undefined, so that lacksCoins can read it without
 * narrowing by kind first.
 */
export type StartFailure =
  /** "unconfirmed": it may have been paid. */
  | { kind: 'self' | 'profile-required' | 'unexpected' | 'unconfirmed'; code?: undefined }
  | { kind: 'price-changed'; rule: BillingRuleSnapshot; code?: undefined }
  | { kind: 'billing'; code: BillingClientHintFailReasonCode }
  | { kind: 'ineligible'; code: BillingClientHintFailReasonCode | null; answer: BillingEligibilityResponse };

export const describeIneligibility = (answer: BillingEligibilityResponse): StartFailure => ({
  kind: 'ineligible',
  code: answer.clientHints.failReasonCode,
  answer,
});

export function describeError(error: unknown): StartFailure {
  if (!(error instanceof ApiError)) return { kind: 'unexpected' };
  if (error.status === 400 && error.message === MASTER_CHAT_SELF_CONSULTATION_MESSAGE)
    return { kind: 'self' };
  // Recognised by the shape of the response body, whatever its status.
  if (masterChatPersonalProfileRequiredErrorResponseSchema.safeParse(error.data).success)
    return { kind: 'profile-required' };
  // An ApiError without a readable billing code ends as "unexpected", which the start changes to
  // "unconfirmed" if money may have moved.
  const code = readBillingFailReasonCode(error);
  return code ? { kind: 'billing', code } : { kind: 'unexpected' };
}

export const lacksCoins = ({ code }: StartFailure) => isInsufficientBalanceBillingCode(code);

const TEXT_KEYS = {
  self: 'detail.textChat.selfBody',
  'profile-required': 'detail.textChat.profileRequired',
  unexpected: 'detail.textChat.errorBody',
  unconfirmed: 'common:paying.unconfirmed',
  'price-changed': 'common:paying.priceChanged',
} as const;

export function failureText(failure: StartFailure, t: Translate<'party'>, language: string): string {
  const request = { t, language, scene: 'TEXT' } as const;
  if (failure.kind === 'ineligible')
    return resolveBillingFailReasonMessage({ ...failure.answer, ...request });
  if (failure.kind === 'billing') return resolveBillingErrorCodeMessage({ ...request, code: failure.code });
  // Both billing kinds have returned above, so the kinds left are exactly the keys of TEXT_KEYS.
  return t(TEXT_KEYS[failure.kind]);
}
