/*
 * Turns a consultation's state into what the room can show of it: a coarse status, a countdown and
 * the share of the allowed replies. Both ends of the countdown come from that state, so the
 * phone's clock plays no part.
 */
import { type ConsultationState, isTerminalConsultation } from './state/consultation-state';

export type ConsultationStatus = 'waiting_reply' | 'in_progress' | 'ended';

export function getConsultationStatus(state: ConsultationState): ConsultationStatus {
  if (isTerminalConsultation(state)) return 'ended';
  const hasReply = state.order.status === 'ACTIVE' && state.settlementSnapshot.textMasterReplyCount !== 0;
  return hasReply ? 'in_progress' : 'waiting_reply';
}

export function formatConsultationTimeLeft(endsAt: string | null | undefined, now: string) {
  if (!endsAt) return null;
  const milliseconds = Math.max(0, Date.parse(endsAt) - Date.parse(now));
  // Minutes round down but totalSeconds rounds up: 90,500 ms gives 1 minute and 91 seconds, and
  // totalSeconds reaches 0 only when no time is left.
  const minutes = Math.floor(milliseconds / 60_000);
  return {
    hours: Math.floor(minutes / 60),
    minutes: minutes % 60,
    totalSeconds: Math.ceil(milliseconds / 1000),
  };
}

/** How far the consultation has come, by the server's clock. */
export function readProgress({ order, settlementSnapshot, clientHints, ruleSnapshot }: ConsultationState) {
  const replies = settlementSnapshot.textMasterReplyCount;
  const isAwaitingFirstReply = order.status === 'ACTIVE' && replies === 0;
  const deadline = isAwaitingFirstReply
    ? settlementSnapshot.textFirstResponseDeadlineAt
    : clientHints.currentStepEndsAt;
  // Without a maximum, percent stays 0 instead of dividing by zero.
  const most = ruleSnapshot.maxMasterReplies ?? 0;
  return {
    isAwaitingFirstReply,
    timeLeft: formatConsultationTimeLeft(deadline, clientHints.serverNow),
    percent: most > 0 ? Math.min(100, Math.round((100 * replies) / most)) : 0,
  };
}
