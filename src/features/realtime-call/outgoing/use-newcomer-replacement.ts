import type { NewcomerConsultationAttempt } from '@orlavo/shared-types/newcomer-consultation';
import { useRef, useState } from 'react';
import { getErrorCode } from '@/core/failure';
import { prepareVoiceRoomForRealtimeCallAccept } from '@/features/microphone/public/users';
import { useNewcomerConsultationActions } from '@/features/newcomer-consultation/public/actions';
import { trackNewcomerConsultation } from '@/features/newcomer-consultation/public/analytics';
import { readNewcomerConsultationBusinessError } from '@/features/newcomer-consultation/public/business-error';
import {
  dismissNewcomerReplacement,
  hasDismissedNewcomerReplacement,
  type NewcomerReplacementState,
} from '@/features/newcomer-consultation/public/replacement';
import { appI18n, codeKey } from '@/i18n';
import { newUuid } from '@/platform/ids';
import { captureAuthGeneration } from '@/services/auth';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { CallIsRinging, placeCall } from '../invitations/invitation-actions';
import {
  applyOutgoingRealtimeCallInvitationResponse,
  clearCurrentOutgoingRealtimeCallInvitation,
} from '../invitations/invitation-updates';

const OUTCOMES = new Map<unknown, NewcomerReplacementState>([
  ['NEWCOMER_REPLACEMENT_STALE', 'stale'],
  ['NEWCOMER_REPLACEMENT_EXHAUSTED', 'exhausted'],
  ['NEWCOMER_BENEFIT_EXPIRED', 'expired'],
]);

const offers = ({ status, replacementCandidate }: NewcomerConsultationAttempt, masterId: string) =>
  status === 'awaiting_replacement' && replacementCandidate?.id === masterId;

function offerOf({
  status,
  replacementCandidate,
}: NewcomerConsultationAttempt): NewcomerReplacementState | null {
  if (status === 'awaiting_replacement') return replacementCandidate ? 'candidate' : 'exhausted';
  return status === 'exhausted' || status === 'expired' ? status : null;
}

function describeFailure(error: unknown): string {
  const code = getErrorCode(error);
  if (code === 'MASTER_LIVE_HOST_BUSY') return appI18n.t('realtimeCall:invitation.errors.hostLiveBusy');
  if (code === 'MASTER_LIVE_PARTICIPATION_ACTIVE')
    return appI18n.t('realtimeCall:invitation.errors.leaveLiveFailed');
  const businessCode = readNewcomerConsultationBusinessError(error)?.code ?? 'default';
  return appI18n.t([
    codeKey('newcomerConsultation:errors', businessCode),
    'newcomerConsultation:errors.default',
  ]);
}

/** For one attempt. Its commands fetch the attempt anew, whatever their outcome. */
export function useNewcomerReplacement(
  userId: string,
  attempt: NewcomerConsultationAttempt,
  refetch: () => unknown,
) {
  const { attemptId, revision } = attempt;
  const actions = useNewcomerConsultationActions(userId);
  const latest = useRef(attempt);
  latest.current = attempt;
  const [errorMessage, setErrorMessage] = useState<string | null>(null);
  const [outcome, setOutcome] = useState<NewcomerReplacementState | null>(null);
  const [closedMarker, setClosedMarker] = useState<string>();
  const marker = `${attemptId}:${attempt.invitationOrdinal}`;

  const command = useAsyncSingleFlight(
    async (
      masterId: string,
      send: (isOwner: () => boolean, isOffered: () => boolean) => Promise<unknown>,
    ) => {
      if (!offers(attempt, masterId)) return void refetch();
      const { isCurrent } = captureAuthGeneration();
      const isOffered = () =>
        isCurrent() && latest.current.revision === revision && offers(latest.current, masterId);
      setErrorMessage(null);
      try {
        await send(isCurrent, isOffered);
      } catch (error) {
        if (!isOffered() || error instanceof CallIsRinging) return;
        const refusal = OUTCOMES.get(readNewcomerConsultationBusinessError(error)?.code);
        if (refusal === 'expired') clearCurrentOutgoingRealtimeCallInvitation();
        if (refusal) setOutcome(refusal);
        else setErrorMessage(describeFailure(error));
      }
    },
  );

  const confirmNewcomerReplacement = (candidateMasterId: string) =>
    command.run(candidateMasterId, async (isOwner, isOffered) => {
      await prepareVoiceRoomForRealtimeCallAccept();
      if (!isOffered()) return;
      const answer = await placeCall(
        actions.replace(attemptId, { candidateMasterId, commandId: newUuid(), expectedRevision: revision }),
        isOwner,
      );
      const known = latest.current;
      const offersAnother = known.status === 'awaiting_replacement' && !offers(known, candidateMasterId);
      if (!isOwner() || known.revision > answer.attempt.revision || offersAnother) return;
      setOutcome(null);
      applyOutgoingRealtimeCallInvitationResponse(answer);
      trackNewcomerConsultation('replacement_confirm', { attemptId, masterId: candidateMasterId });
    });

  const refresh = (currentCandidateMasterId: string) =>
    command.run(currentCandidateMasterId, () =>
      actions.refreshReplacement(attemptId, {
        currentCandidateMasterId,
        commandId: newUuid(),
        expectedRevision: revision,
      }),
    );

  function close() {
    setOutcome(null);
    // After a stale offer comes the latest.
    if (outcome === 'stale') return;
    setClosedMarker(marker);
    dismissNewcomerReplacement(userId, marker);
    // Frees the benefit for a master of the user's own choice.
    if (attempt.status === 'awaiting_replacement')
      actions.cancelAttempt(attemptId, { recommendReplacement: false }).catch(() => {});
  }

  const isClosed = closedMarker === marker || hasDismissedNewcomerReplacement(userId, marker);
  return {
    state: outcome ?? (isClosed ? null : offerOf(attempt)),
    errorMessage,
    isSubmitting: command.isRunning,
    confirmNewcomerReplacement,
    refresh,
    close,
  } as const;
}
