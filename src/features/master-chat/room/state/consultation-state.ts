/*
 * Decides whether the room keeps the state it holds or takes the next one. For equal content it
 * returns the held object, so a caller can tell by identity whether anything has changed.
 */
import type { ConsultationOrderStatus, ConsultationStateResponse } from '@orlavo/shared-types/billing';
import { areSemanticValuesEqual } from '@/core/semantic-equality';

export type ConsultationState = Omit<ConsultationStateResponse, 'autoClosed'> & { autoClosed?: boolean };

const TERMINAL: readonly ConsultationOrderStatus[] = ['ENDED', 'EXPIRED', 'CANCELLED', 'FAILED'];

export const isTerminalConsultation = (state: ConsultationState | null) =>
  state !== null && TERMINAL.includes(state.order.status);

/** Answers can overtake each other: an older one never counts, and an order that has ended stays so. */
export function chooseConsultationState(held: ConsultationState | null, next: ConsultationState) {
  if (!held) return next;
  const isRevived =
    held.order.orderId === next.order.orderId &&
    isTerminalConsultation(held) &&
    !isTerminalConsultation(next);
  // Equal times don't count as older, and a time that can't be parsed gives NaN, which makes this
  // false.
  const isOlder = Date.parse(next.clientHints.serverNow) < Date.parse(held.clientHints.serverNow);
  return isRevived || isOlder || areSemanticValuesEqual(held, next) ? held : next;
}
