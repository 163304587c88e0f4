/*
 * Charges a call in steps paid in advance, and tells each side how the bill stands. `startPaying`
 * makes the first step due at once; `chargeStepIfDue` then takes the coins, moves `stepEndsAt` on
 * and sets a timer for itself, until the call ends or the wallet can't cover a step. `stepEndsAt`
 * is null until paying starts, and the charge, the countdown and the warnings all depend on it.
 */
import {
  type BillingClientHintWarningCode,
  billingClientHintFailReasonCodeSchema,
  type ConsultationOrderEndReason,
  type ConsultationStateResponse,
} from '@orlavo/shared-types/billing';
import { MINUTE_MS } from '../clock';
import type { Person } from '../people/person';
import type { Store } from '../store';
import { estimatesOf } from '../wallet/eligibility';
import { chargeCoins, walletOf } from '../wallet/ledger';
import { type Call, sidesOf, voiceOrderOf } from './calls';
import { endCall } from './ending';

const CHARGE_SOON_SECONDS = 10;
/**
 * An ended call whose reason isn't listed here is reported as `autoClosed`.
 */
const BY_A_PERSON: (ConsultationOrderEndReason | null)[] = [
  'USER_HANGUP',
  'USER_CANCEL_BEFORE_TRIGGER',
  'MASTER_HANGUP',
  'MASTER_REJECT',
];

/**
 * A rule that names no step length is billed by the minute.
 */
const stepMsOf = ({ rule }: Call) => (rule.stepMinutes ?? 1) * MINUTE_MS;
/**
 * Part of a step buys nothing: 10 coins at 3 a step make 3 steps, with 1 coin left over.
 */
const stepsLeft = (store: Store, { caller, rule }: Call) =>
  Math.floor(walletOf(store, caller.person).availableCoins / rule.unitCoins);

export const canPayStep = (store: Store, call: Call) => stepsLeft(store, call) > 0;

/** When the coins that the caller has now will have run out. */
export const paidUntilAtMost = (store: Store, call: Call) =>
  call.stepEndsAt &&
  new Date(Date.parse(call.stepEndsAt) + stepsLeft(store, call) * stepMsOf(call)).toISOString();

/** Each step is paid when it begins, and none begins while somebody is away. */
export function chargeStepIfDue(store: Store, call: Call) {
  const { clock } = store;
  const isDue = call.stepEndsAt !== null && Date.parse(call.stepEndsAt) <= clock.now();
  // Returning here sets no new timer, so after an absence that outlasts the step, charging resumes
  // only when this function is called again.
  if (!isDue || call.endedAt || sidesOf(call).some(({ awaySince }) => awaySince !== null)) return;
  if (!canPayStep(store, call)) return endCall(store, call, 'INSUFFICIENT_BALANCE_ON_NEXT_STEP');
  const { unitCoins } = call.rule;
  // Numbers the step within the order: with 6 coins paid at 3 each, this is step 3. It has to be
  // built before `paidCoins` grows.
  const key = `voice-consultation:${call.orderId}:${call.paidCoins / unitCoins + 1}`;
  chargeCoins(store, call.caller.person, { key, reason: 'voice_consultation', coins: unitCoins });
  call.paidCoins += unitCoins;
  // Counted from now and not from the old end, so the time between a step's end and somebody's
  // return isn't billed.
  call.stepEndsAt = clock.iso(stepMsOf(call));
  clock.after(stepMsOf(call), () => chargeStepIfDue(store, call));
}

/** From now on the call costs coins. Ask `canPayStep` first: without them it ends. */
export function startPaying(store: Store, call: Call) {
  if (call.paidStartedAt) return;
  // A step that ends now is already due, which makes the call below take the first payment
  // immediately.
  call.paidStartedAt = call.stepEndsAt = store.clock.iso();
  chargeStepIfDue(store, call);
}

/**
 * Whole seconds, rounded down: 0 before both sides have met, and fixed once the call has ended.
 */
export function connectedSeconds(store: Store, { startedAt, endedAt }: Call) {
  const until = endedAt ? Date.parse(endedAt) : store.clock.now();
  return startedAt ? Math.max(0, Math.floor((until - Date.parse(startedAt)) / 1000)) : 0;
}

function warningOf(store: Store, call: Call, secondsLeft: number): BillingClientHintWarningCode | null {
  // An empty wallet matters more than a charge that is near, so it is checked first, however long
  // the step still runs.
  if (!canPayStep(store, call)) return 'VOICE_LAST_STEP_BALANCE_WARNING';
  return secondsLeft <= CHARGE_SOON_SECONDS ? 'VOICE_NEXT_STEP_CHARGE_SOON' : null;
}

/** Each side is told of their own wallet. */
export function billingStateFor(store: Store, viewer: Person, call: Call): ConsultationStateResponse {
  const { rule, paidCoins, endReason, free } = call;
  const walletSnapshot = walletOf(store, viewer);
  const seconds = connectedSeconds(store, call);
  // An ended call keeps its last `stepEndsAt`, so it is hidden here; the countdown and the warning
  // then become null too.
  const stepEndsAt = call.endedAt ? null : call.stepEndsAt;
  const secondsLeft = stepEndsAt
    ? Math.max(0, Math.ceil((Date.parse(stepEndsAt) - store.clock.now()) / 1000))
    : null;
  // `warningOf` looks at the caller's wallet, so the master gets no warning.
  const isCaller = viewer.id === call.caller.person.id;
  return {
    order: voiceOrderOf(call),
    autoClosed: endReason !== null && !BY_A_PERSON.includes(endReason),
    walletSnapshot,
    ruleSnapshot: rule,
    settlementSnapshot: {
      chargedCoins: paidCoins,
      consumedCoins: paidCoins,
      discountDurationSec: Math.min(seconds, free?.terms.freeDurationSeconds ?? 0),
      voiceDurationSec: seconds,
      textMasterReplyCount: 0,
      textExpireAt: null,
    },
    clientHints: {
      ...estimatesOf(call.master, walletSnapshot.availableCoins),
      serverNow: store.clock.iso(),
      currentStepEndsAt: stepEndsAt,
      remainingStepSeconds: secondsLeft,
      nextChargeCoins: call.endedAt ? null : rule.unitCoins,
      remainingTextMasterReplies: null,
      failReasonCode: billingClientHintFailReasonCodeSchema.safeParse(endReason).data ?? null,
      failReasonText: null,
      warningCode: isCaller && secondsLeft !== null ? warningOf(store, call, secondsLeft) : null,
      warningText: null,
    },
  };
}
