/*
 * Works out whether a person can start a consultation with a master, from the wallet, the master's
 * price and any consultation already running. The answer carries the price rule, the shortage and
 * the estimates along with the verdict. A refusal set beforehand on the `nextRefusal` shelf
 * overrides the real reasons once and is then cleared, so asking can change the store.
 */
import type {
  BillingClientHintFailReasonCode,
  BillingEligibilityResponse,
  BillingRuleSnapshot,
  ConsultationScene,
} from '@orlavo/shared-types/billing';
import { openVoiceOrder } from '../calls/calls';
import { orderSnapshotOf, runningBetween } from '../consultations/consultations';
import type { Master } from '../masters/master';
import type { Person } from '../people/person';
import { type Store, shelf } from '../store';
import { walletOf } from './ledger';
import { PRICING } from './pricing';

/** Why the next check says no, whatever the wallet holds. */
export const nextRefusal = shelf((): { code?: BillingClientHintFailReasonCode } => ({}));

export function ruleOf({ callPrice, chatPrice }: Master, scene: ConsultationScene): BillingRuleSnapshot {
  const none = { scene, stepMinutes: null, maxMasterReplies: null, validDurationHours: null };
  // `unitCoins` has to come after the spread of `PRICING`, or the general price would replace the
  // master's own. The nulls from `none` stay where a scene has no such limit, such as
  // `stepMinutes` for text.
  return scene === 'VOICE'
    ? { ...none, ...PRICING.voice, unitCoins: callPrice }
    : { ...none, ...PRICING.text, unitCoins: chatPrice };
}

/**
 * Only whole units count: at a chat price of 50, 2680 coins give floor(53.6) = 53 rounds.
 */
export const estimatesOf = ({ callPrice, chatPrice }: Master, coins: number) => ({
  estimatedVoiceMinutes: Math.floor(coins / callPrice) * PRICING.voice.stepMinutes,
  estimatedTextRounds: Math.floor(coins / chatPrice),
});

export function eligibilityOf(
  store: Store,
  person: Person,
  master: Master,
  scene: ConsultationScene,
): BillingEligibilityResponse {
  const { availableCoins } = walletOf(store, person);
  const ruleSnapshot = ruleOf(master, scene);
  const { unitCoins } = ruleSnapshot;
  const shortageCoins = Math.max(0, unitCoins - availableCoins);
  const running = scene === 'TEXT' ? runningBetween(store, person, master) : undefined;
  // The first reason found wins: the one set beforehand, then a running text consultation, then
  // too few coins. `shortageCoins` is reported whichever wins.
  const failReasonCode =
    store.get(nextRefusal).code ??
    (running && 'ACTIVE_CONSULTATION_EXISTS') ??
    (shortageCoins > 0 ? 'INSUFFICIENT_BALANCE' : null);
  // Cleared even when nothing was set, so a refusal holds for one check of whichever person or
  // scene comes next.
  store.get(nextRefusal).code = undefined;
  const estimates = estimatesOf(master, availableCoins);
  return {
    eligible: failReasonCode === null,
    requiredCoins: unitCoins,
    availableCoins,
    shortageCoins,
    ...estimates,
    existingOrder:
      scene === 'VOICE' ? openVoiceOrder(store, person, master) : running ? orderSnapshotOf(running) : null,
    ruleSnapshot,
    clientHints: {
      ...estimates,
      serverNow: store.clock.iso(),
      currentStepEndsAt: null,
      remainingStepSeconds: null,
      nextChargeCoins: unitCoins,
      remainingTextMasterReplies: null,
      failReasonCode,
      failReasonText: null,
      warningCode: null,
      warningText: null,
    },
  };
}
