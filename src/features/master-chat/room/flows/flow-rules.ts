import { type ConsultationState, isTerminalConsultation } from '../state/consultation-state';

const LONGEST_DETAILS = 500;

const hasReply = (state: ConsultationState) => state.settlementSnapshot.textMasterReplyCount > 0;

export const needsEndConfirmation = (state: ConsultationState | null) =>
  state?.order.status === 'ACTIVE' &&
  hasReply(state) &&
  (state.clientHints.remainingTextMasterReplies ?? 0) > 0;

/** Nobody is asked to rate a master who never wrote. */
export const invitesReview = (state: ConsultationState | null) =>
  state !== null && isTerminalConsultation(state) && hasReply(state);

/** What the server takes of a report's details. The cut doesn't leave half an emoji behind. */
export const fitDetails = (details: string) =>
  details
    .trim()
    .slice(0, LONGEST_DETAILS)
    .replace(/[\uD800-\uDBFF]$/, '');
