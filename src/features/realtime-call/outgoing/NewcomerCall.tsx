import type { RealtimeCallInvitation } from '@orlavo/shared-types/realtime-call';
import { useEffect } from 'react';
import { toDeviceTime, useCountdown } from '@/core/time/countdown';
import { trackNewcomerConsultation } from '@/features/newcomer-consultation/public/analytics';
import {
  useNewcomerConsultation,
  useNewcomerConsultationAttempt,
} from '@/features/newcomer-consultation/public/benefit';
import { useTranslation } from '@/i18n';
import { NewcomerReplacement } from './NewcomerReplacement';
import { OutgoingCall } from './OutgoingCall';
import { formatCountdown } from './waiting-layout';

/** A newcomer's free call: the wait with its countdown, and another master where one doesn't answer. */
export function NewcomerCall({
  userId,
  invitation,
}: {
  userId: string;
  invitation: RealtimeCallInvitation | null;
}) {
  const { data, dataUpdatedAt, refetch } = useNewcomerConsultationAttempt(userId);
  const { refetch: refetchBenefit } = useNewcomerConsultation(userId);
  const waiting = invitation?.status === 'pending' ? invitation : null;
  const isWaiting = waiting !== null;

  useEffect(() => {
    if (isWaiting) return;
    void refetch({ cancelRefetch: false });
    // A call that was taken back leaves it unused.
    void refetchBenefit({ cancelRefetch: false });
  }, [isWaiting, refetch, refetchBenefit]);

  return (
    <>
      {waiting && (
        <NewcomerWaiting
          key={waiting.invitationId}
          invitation={waiting}
          deadline={
            data &&
            toDeviceTime(waiting.expiresAt, { serverNow: data.serverNow, receivedAtMs: dataUpdatedAt })
          }
        />
      )}
      {data?.attempt && (
        <NewcomerReplacement
          key={data.attempt.attemptId}
          userId={userId}
          attempt={data.attempt}
          isCalling={invitation !== null}
          refetch={refetch}
        />
      )}
    </>
  );
}

function NewcomerWaiting({
  invitation: { benefitAttemptId: attemptId, calleeUserId },
  deadline,
}: {
  invitation: RealtimeCallInvitation;
  deadline?: number;
}) {
  const { t } = useTranslation('newcomerConsultation');
  const seconds = useCountdown(deadline);
  useEffect(() => void trackNewcomerConsultation('attempt_wait', { attemptId }), [attemptId]);
  return (
    <OutgoingCall
      calleeUserId={calleeUserId}
      texts={{
        title: t('waiting.title'),
        subtitle: t('waiting.subtitle'),
        body: t('waiting.windowBody'),
        cancelError: t('waiting.cancelError'),
      }}
      countdownLabel={
        deadline ? t('waiting.countdown', { value: formatCountdown(seconds * 1000) }) : undefined
      }
      onCancelled={() => trackNewcomerConsultation('attempt_cancel', { attemptId })}
    />
  );
}
