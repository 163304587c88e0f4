/*
 * Turns billing codes into sentences for the user. The code, the scene and whether a price is
 * known choose the text key; the numbers come from the rule snapshot and the client hints, and
 * `translate` puts them into the text. Fail reasons and warnings take the same path, except that a
 * missing fail reason has a fallback text and a missing warning gives null.
 */
import {
  type BillingClientHintFailReasonCode,
  type BillingRuleSnapshot,
  billingClientHintFailReasonCodeSchema,
  type ClientHints,
  type ConsultationScene,
} from '@orlavo/shared-types/billing';
import { formatDuration } from '@/core/time/duration';
import type { Namespace, TextKey, Translate } from '@/i18n';
import { ApiError } from '@/services/api';
import { formatVoiceBillingUnit, resolveVoiceBillingUnitLocale } from './voice-rate';

export interface BillingMessageRequest {
  /** Without it, a message is its key. */
  t?: Translate<'party'>;
  language?: string;
  /** For a `t` that is bound to another namespace than that of the texts. */
  translationNamespace?: Namespace;
  scene: ConsultationScene;
  availableCoins?: number | null;
  ruleSnapshot?: BillingRuleSnapshot | null;
  clientHints?: ClientHints | null;
}

const FALLBACK_KEY = 'billing.hints.fail.fallback';
/**
 * Typed as unknown so that `includes` accepts a code of whatever type.
 */
const INSUFFICIENT_BALANCE_CODES: unknown[] = [
  'INSUFFICIENT_BALANCE',
  'INSUFFICIENT_BALANCE_ON_ACTIVATE',
  'INSUFFICIENT_BALANCE_ON_NEXT_STEP',
];

export const isInsufficientBalanceBillingCode = (code: unknown): boolean =>
  INSUFFICIENT_BALANCE_CODES.includes(code);

/**
 * Null for an error that isn't an ApiError and for a code that is missing or not in the schema:
 * safeParse doesn't throw, it leaves `data` undefined. Spaces around the code are ignored.
 */
export function readBillingFailReasonCode(error: unknown): BillingClientHintFailReasonCode | null {
  if (!(error instanceof ApiError)) return null;
  return billingClientHintFailReasonCodeSchema.safeParse(error.code?.trim()).data ?? null;
}

function translate(
  { t, language, translationNamespace }: BillingMessageRequest,
  key: TextKey<'party'>,
  values = {},
) {
  if (!t) return key;
  // With the namespace 'party', the fallback key becomes 'party:billing.hints.fail.fallback'.
  const located = (translationNamespace ? `${translationNamespace}:${key}` : key) as TextKey<'party'>;
  // `lng` is handed over only if a language is given, so that `t` otherwise keeps its own. A null
  // or undefined answer leaves the key as the message.
  return String(t(located, { ...values, ...(language && { lng: language }) }) ?? key);
}

/**
 * The rule's price comes before the next charge. A rule price of 0 is kept and doesn't fall
 * through to the hint; the callers read 0 as no price.
 */
const unitCoinsOf = ({ ruleSnapshot, clientHints }: BillingMessageRequest) =>
  ruleSnapshot?.unitCoins ?? clientHints?.nextChargeCoins ?? 0;

/**
 * Gathers the values for all texts at once, and a text uses those that it names. The recovery hint
 * is itself translated first, to be put inside another sentence.
 */
function valuesOf(request: BillingMessageRequest) {
  const { availableCoins, clientHints, ruleSnapshot, language } = request;
  // Whole seconds, not below zero: 75.9 becomes 75 and -3 becomes 0.
  const seconds = Math.max(0, Math.floor(clientHints?.remainingStepSeconds ?? 0));
  return {
    availableCoins: availableCoins ?? 0,
    count: clientHints?.remainingTextMasterReplies ?? 0,
    unitCoins: unitCoinsOf(request),
    stepUnit: formatVoiceBillingUnit(ruleSnapshot?.stepMinutes, resolveVoiceBillingUnitLocale(language)),
    time: formatDuration(seconds),
    recoveryHint: translate(request, 'billing.hints.recovery.recharge'),
  };
}

function resolveFailReasonKey(
  code: BillingClientHintFailReasonCode,
  scene: ConsultationScene,
  hasUnitPrice: boolean,
): TextKey<'party'> {
  if (code === 'NEWCOMER_CONSULTATION_MANAGED_SEPARATELY') return FALLBACK_KEY;
  // Codes other than these two name their own text, so a code that is added to the schema needs
  // one under 'billing.hints.fail'.
  if (code !== 'INSUFFICIENT_BALANCE' && code !== 'INSUFFICIENT_BALANCE_ON_ACTIVATE')
    return `billing.hints.fail.${code}`;
  // The voice and text variants are for a known price, so without one the generic text is used.
  if (!hasUnitPrice) return 'billing.hints.fail.INSUFFICIENT_BALANCE.generic';
  return `billing.hints.fail.INSUFFICIENT_BALANCE.${scene === 'VOICE' ? 'voice' : 'text'}`;
}

export function resolveBillingErrorCodeMessage(
  request: BillingMessageRequest & { code: BillingClientHintFailReasonCode },
): string {
  // INSUFFICIENT_BALANCE with 30 coins in the VOICE scene gives the key that ends in '.voice';
  // with 0 coins it ends in '.generic'.
  const key = resolveFailReasonKey(request.code, request.scene, unitCoinsOf(request) > 0);
  return translate(request, key, valuesOf(request));
}

/**
 * Without a code the fallback text is translated with no values, so it can't contain any.
 */
export function resolveBillingFailReasonMessage(request: BillingMessageRequest): string {
  const code = request.clientHints?.failReasonCode;
  return code ? resolveBillingErrorCodeMessage({ ...request, code }) : translate(request, FALLBACK_KEY);
}

export function resolveBillingWarningMessage(request: BillingMessageRequest): string | null {
  const code = request.clientHints?.warningCode;
  return code ? translate(request, `billing.hints.warning.${code}`, valuesOf(request)) : null;
}
