/*
 * Decides whether a call to the master is free or paid, and drives its start. A press goes through
 * `start` either straight to `startVoiceCall` or first to the confirmation, whose button calls
 * that same function; for a free call it is given `startFreeCall` to use. Too low a balance leads
 * through the recharge sheet back to `startVoiceCall`. The caller must render `confirmation`, or a
 * free call can't be confirmed.
 */
import { useRef, useState } from 'react';
import { sendBehaviorEvent } from '@/core/analytics';
import { isFinalRefusal } from '@/core/failure';
import { useNewcomerConsultationActions } from '@/features/newcomer-consultation/public/actions';
import { trackNewcomerConsultation } from '@/features/newcomer-consultation/public/analytics';
import { useNewcomerConsultation } from '@/features/newcomer-consultation/public/benefit';
import { NewcomerConsultationStartModal } from '@/features/newcomer-consultation/public/consult';
import { useStartMasterVoiceCall } from '@/features/realtime-call/public/start-call';
import { requireCurrentPersonalProfile } from '@/features/user-profile/public/requirement';
import { newUuid } from '@/platform/ids';
import { hasCallSdk } from '@/platform/media/permissions';
import { useUserId } from '@/store/auth.store';
import type { ConsultedMaster } from '../master/use-consulted-master';
import type { Recharge } from '../use-recharge';

const USUAL_FREE_MINUTES = 5;

export type VoiceConsult = ReturnType<typeof useVoiceConsult>;

/** The call to a master: paid, or a newcomer's free one, which is confirmed first. */
export function useVoiceConsult(consulted: ConsultedMaster, recharge: Recharge) {
  const { loaded: master, takesCalls } = consulted;
  const userId = useUserId();
  const newcomer = useNewcomerConsultation(userId);
  const actions = useNewcomerConsultationActions(userId);
  const [isConfirming, setIsConfirming] = useState(false);
  // The server tells of a reminder only when it is set, so every visit begins without one.
  const [hasReminder, setHasReminder] = useState(false);
  // Undefined until the newcomer data has arrived. There is no offer then, nor while the master is
  // not loaded, so `isFree` starts as false and may turn true later.
  const benefit = newcomer.data?.benefit;
  const offer =
    benefit?.status === 'unused' && master?.isNewcomerBenefitEligible ? benefit.benefitSnapshot : null;
  // Whole minutes, rounded down: 330 seconds make 5.5 and are shown as 5.
  const freeMinutes = offer ? Math.floor(offer.freeDurationSeconds / 60) : USUAL_FREE_MINUTES;
  const isFree = Boolean(offer);
  // Holds the `isFree` of the latest render. A `startFreeCall` from an earlier render still sees
  // through it that the benefit has gone, and throws instead of asking for the call.
  const isStillFree = useRef(isFree);
  isStillFree.current = isFree;

  async function startFreeCall() {
    if (!master || !isStillFree.current) throw new Error('Newcomer consultation is not available');
    // Made once, outside the retry, so that both tries carry the same `commandId`; a fresh id
    // would make the second try a new command. A final refusal is passed on at once, and a failure
    // of the second try reaches the caller.
    const command = { commandId: newUuid(), masterId: master.id };
    const answer = await actions.start(command).catch((error) => {
      if (isFinalRefusal(error)) throw error;
      // The master may be hearing it ring. Asked again, the server answers with that same call.
      return actions.start(command);
    });
    void trackNewcomerConsultation('attempt_start', {
      attemptId: answer.attempt.attemptId,
      masterId: master.id,
    });
    return answer;
  }

  const {
    isStartingVoiceCall: isStarting,
    isRinging,
    startVoiceCall,
  } = useStartMasterVoiceCall({
    isAvailable: takesCalls,
    masterId: master?.id,
    masterUserId: master?.userId,
    price: consulted.price.VOICE,
    onOtherPrice: consulted.showNamedPrice,
    // The inner arrow reads `startVoiceCall` only when it runs, after this very statement has
    // assigned it.
    onInsufficientBalance: () => recharge.offer(() => void startVoiceCall()),
    onRefused: () => void consulted.refetch(),
    startNewcomerInvitation: isFree ? startFreeCall : undefined,
  });
  const isSubmitting = isStarting || actions.isSubmitting;
  // Nobody is sold a call that may turn out to be free.
  const canStart = takesCalls && !isSubmitting && !isRinging && !newcomer.isLoading;

  return {
    isFree,
    freeMinutes,
    isConnecting: isStarting || isRinging,
    canStart,
    reminder: { active: hasReminder, onChange: setHasReminder },
    start() {
      if (!canStart) return;
      void sendBehaviorEvent({ pointId: 'sheet1.p33' });
      // A paid call needs no confirmation, and without the call SDK the modal is skipped even for
      // a free one.
      if (!isFree || !hasCallSdk()) return void startVoiceCall();
      // Nobody confirms a call that then asks for more.
      if (!requireCurrentPersonalProfile()) return;
      setIsConfirming(true);
      void trackNewcomerConsultation('master_select', { masterId: master?.id });
    },
    confirmation: (
      <NewcomerConsultationStartModal
        visible={isFree && (isConfirming || isStarting)}
        freeDurationMinutes={freeMinutes}
        isSubmitting={isSubmitting}
        onClose={() => setIsConfirming(false)}
        onConfirm={() => {
          // The modal does not vanish while the call starts, as `visible` also holds during
          // `isStarting`. Once the start is over, nothing keeps it open.
          setIsConfirming(false);
          void startVoiceCall();
        }}
      />
    ),
  };
}
