/*
 * Judges a billing state without changing it: whether it ends the room, whether it holds a final
 * settlement, and whether it differs visibly from the one before.
 */
import type {
  ConsultationStateResponse as BillingState,
  ConsultationEndResponse as Settlement,
} from '@orlavo/shared-types/billing';
import { shallow } from 'zustand/shallow';

export const hasConfirmedVoiceSettlement = (settlement?: Settlement | null): boolean =>
  !!settlement?.ended && settlement.order.status === 'ENDED';

/**
 * Adds the ended flag, so the result also passes hasConfirmedVoiceSettlement.
 */
export const toSettlementFromBillingState = (state?: BillingState | null): Settlement | null =>
  state?.order.status === 'ENDED' ? { ...state, ended: true } : null;

export const shouldEndRoomFromBillingState = ({ autoClosed, order }: BillingState): boolean =>
  autoClosed || ['ENDED', 'CANCELLED', 'EXPIRED', 'FAILED'].includes(order.status);

/**
 * A change in a field outside this list doesn't count as a difference.
 */
const shownOf = ({ autoClosed, order, walletSnapshot, settlementSnapshot, clientHints }: BillingState) => [
  autoClosed,
  order.status,
  order.endReason,
  walletSnapshot.availableCoins,
  settlementSnapshot.consumedCoins,
  clientHints.currentStepEndsAt,
  clientHints.nextChargeCoins,
  clientHints.failReasonCode,
  clientHints.failReasonText,
  clientHints.warningCode,
  clientHints.warningText,
];

/**
 * Two nulls are equivalent, a null and a state are not.
 */
export const isBillingStateRenderEquivalent = (one: BillingState | null, other: BillingState | null) =>
  one && other ? shallow(shownOf(one), shownOf(other)) : one === other;
