/*
 * Shows the decision on going on for coins, with the price of the call, and swaps the modal for a
 * recharge sheet while the customer buys coins. A continuation created once per mount sends the
 * paid command, hands the server's answer to the call and keeps the status that the modal shows.
 * Newer call state lets an unclear command be pressed again. On the customer's side a timer leaves
 * the call at the deadline, unless a command is still open.
 */
import type { RealtimeCallConsultation } from '@orlavo/shared-types/realtime-call';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { isFinalRefusal } from '@/core/failure';
import { systemClock } from '@/core/time/clock';
import { toDeviceTime } from '@/core/time/countdown';
import { getServerTime } from '@/core/time/server-time';
import {
  formatVoiceBillingUnit,
  resolveVoiceBillingUnitLocale,
  type ShownPrice,
} from '@/features/billing/public/hints';
import { RechargePackageSheet } from '@/features/billing/public/recharge-sheet';
import { useMasterDetail } from '@/features/master/public/queries';
import { useNewcomerConsultationAttempt } from '@/features/newcomer-consultation/public/benefit';
import {
  continueNewcomerConsultation,
  getFreeDurationMinutes,
  NewcomerContinuationDecisionModal,
  readNewcomerConsultationBusinessError,
  trackNewcomerConsultation,
  useNewcomerCallProgress,
} from '@/features/newcomer-consultation/public/call-room';
import { codeKey, useTranslation } from '@/i18n';
import { newUuid } from '@/platform/ids';
import { useUserId } from '@/store/auth.store';
import { useBillingStore } from '@/store/billing.store';
import { showErrorToast, showInfoToast } from '@/store/toast.store';
import { syncRealtimeCallBilling } from '../server/realtime-call.service';
import type { RealtimeCall } from '../session/use-realtime-call-session';
import { createContinuation } from './create-continuation';

interface ContinuationDecisionProps {
  call: RealtimeCall;
  sessionId: string;
  consultation: RealtimeCallConsultation;
  counterpartName: string;
}

/**
 * The id is undefined on the master's side and while the counterpart isn't known; the billing
 * request is then not made.
 */
function usePrice(sessionId: string, masterUserId: string | undefined) {
  const { t, i18n } = useTranslation('newcomerConsultation');
  // The price of a call is settled when it is placed, whatever the master asks for the next one.
  const billing = useQuery({
    queryKey: ['realtime-call', 'billing', sessionId],
    // A success stays fresh for good. A failure is repeated without limit unless isFinalRefusal
    // accepts it, so isError, which selects the usual price below, stands for a refusal and not
    // for a passing fault.
    queryFn: () => syncRealtimeCallBilling(sessionId),
    enabled: masterUserId !== undefined,
    staleTime: Number.POSITIVE_INFINITY,
    // Only where the server won't tell does the master's usual price stand in.
    retry: (_failures, error) => !isFinalRefusal(error),
  });
  // A call names only the master's person; the caller's attempt knows the master.
  const attempt = useNewcomerConsultationAttempt(useUserId()).data?.attempt;
  const masterId = (masterUserId && attempt?.currentMasterId) || undefined;
  const { master, isPlaceholder } = useMasterDetail({ masterId, masterUserId });
  const usualStepMinutes = useBillingStore((state) => state.bootstrapData?.pricing.voice.stepMinutes);
  // The price of a placeholder is replaced by null, which ends in the text for an unavailable
  // price rather than in a number that may still change.
  const usual: ShownPrice = {
    unitCoins: isPlaceholder ? null : master?.callPrice,
    stepMinutes: usualStepMinutes,
  };
  const price = billing.isError ? usual : billing.data?.ruleSnapshot;
  // A price or step length of 0 counts as unavailable too. The result then has no priceCoins, so
  // the recharge sheet gets undefined.
  if (!price?.unitCoins || !price.stepMinutes) return { priceText: t('decision.unavailablePrice') };
  const unit = ` ${formatVoiceBillingUnit(price.stepMinutes, resolveVoiceBillingUnitLocale(i18n.language))}`;
  return { priceCoins: price.unitCoins, priceText: t('decision.rate', { price: price.unitCoins, unit }) };
}

/** Asks a newcomer whether to go on for coins, and lets the master wait for the answer. */
export function ContinuationDecision({
  call,
  sessionId,
  consultation,
  counterpartName,
}: ContinuationDecisionProps) {
  const { t } = useTranslation('newcomerConsultation');
  const isCustomer = call.role === 'caller';
  const { priceCoins, priceText } = usePrice(sessionId, isCustomer ? call.counterpart?.userId : undefined);
  // The state initializer gives leave one identity for the whole mount, so a render alone doesn't
  // make the timer effect below start over. It keeps using the call object of the first render,
  // and so does the continuation.
  const [leave] = useState(() => () => void call.endSessionLocally(true, { reason: 'newcomer_auto_leave' }));
  const [continuation] = useState(() =>
    createContinuation({
      newId: newUuid,
      send(commandId) {
        trackNewcomerConsultation('continue_paid', { sessionId });
        // The command id goes along so that a repeated press can be recognized as the same command
        // and not as a second purchase.
        return continueNewcomerConsultation(sessionId, { commandId });
      },
      readErrorCode: (error) => readNewcomerConsultationBusinessError(error)?.code,
      apply: call.applyNewcomerContinuation,
      leave,
      onUnknownOutcome: () => showInfoToast(t('decision.checking')),
      // The keys are tried in turn, so a code without a message of its own shows the default one.
      onFailure: (code) => showErrorToast(t([codeKey('errors', code ?? 'default'), 'errors.default'])),
    }),
  );
  const { status, isRecharging } = useStore(continuation.store);
  // An unknown outcome is treated like a running command: the modal gets "processing" for both,
  // and the leave timer is off for both.
  const isProcessing = status === 'processing' || status === 'checking';
  useNewcomerCallProgress(sessionId, consultation.phase);
  useEffect(() => {
    // A changed server time means that the call's state has been read anew, which takes a
    // "checking" status back to "idle". In any other status the call does nothing.
    if (call.consultationServerNow) continuation.noteCallState();
  }, [call.consultationServerNow, continuation]);

  // Once the call is ending, the deadline becomes null, which both hides the modal and cancels the
  // leave timer through the effect's cleanup.
  const isDeciding = consultation.phase === 'continuation_decision' && call.connectionState !== 'ending';
  const endsAt = isDeciding ? consultation.decisionEndsAt : null;
  const serverNow = call.consultationServerNow ?? new Date(getServerTime()).toISOString();
  // Null disarms the timer while a command is open, since leaving then could end a call that has
  // just been paid for. An open recharge sheet doesn't disarm it: the deadline goes on running
  // behind the sheet.
  const leavesAt = isCustomer && !isProcessing ? endsAt : null;
  useEffect(() => {
    if (leavesAt)
      return systemClock.at(toDeviceTime(leavesAt, { serverNow, receivedAtMs: systemClock.now() }), leave);
  }, [leavesAt, serverNow, leave]);

  return (
    <>
      {endsAt && !isRecharging && (
        <NewcomerContinuationDecisionModal
          visible
          canContinue={isCustomer}
          decisionEndsAt={endsAt}
          serverNow={serverNow}
          freeDurationMinutes={getFreeDurationMinutes(consultation)}
          masterName={counterpartName}
          priceText={priceText}
          status={isProcessing ? 'processing' : status}
          onContinue={continuation.continuePaid}
          onRecharge={() => {
            trackNewcomerConsultation('continue_recharge', { sessionId });
            continuation.openRecharge();
          }}
          onAutoLeave={leave}
        />
      )}
      {isRecharging && (
        <RechargePackageSheet
          onDark
          visible
          priceCoins={priceCoins}
          analyticsContext="newcomer-consultation.recharge"
          onClose={continuation.closeRecharge}
          onPaymentSuccess={continuation.finishRecharge}
          onPaymentFailure={() => {}}
        />
      )}
    </>
  );
}
