/*
 * Takes a press of the call button through its checks to an outgoing invitation, over one of two
 * paths. With startNewcomerInvitation the call is free and needs just the microphone; without it
 * the offer is checked, confirmed by the user, and checked again before the invitation goes out.
 * The paths share one fence, captured at the start and asked again after waits, so that a late
 * answer does nothing for a caller who has gone. Errors thrown by either path meet in one catch,
 * which turns them into a toast and a callback.
 */
import type { BillingEligibilityResponse, BillingRuleSnapshot } from '@orlavo/shared-types/billing';
import type { RealtimeCallInvitationWithSession } from '@orlavo/shared-types/realtime-call';
import {
  formatVoiceBillingUnit,
  hasOtherPrice,
  isInsufficientBalanceBillingCode,
  readBillingFailReasonCode,
  resolveBillingFailReasonMessage,
  resolveVoiceBillingUnitLocale,
  type ShownPrice,
} from '@/features/billing/public/hints';
import { checkBillingEligibility } from '@/features/billing/public/snapshot';
import { prepareVoiceRoomForRealtimeCall } from '@/features/microphone/public/users';
import { requireCurrentPersonalProfile } from '@/features/user-profile/public/requirement';
import { appI18n, type Translate } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { hasCallSdk } from '@/platform/media/permissions';
import { showInfoToast } from '@/store/toast.store';
import { CallIsRinging, placeCall, startRealtimeCallInvitation } from '../invitations/invitation-actions';
import { applyOutgoingRealtimeCallInvitationResponse } from '../invitations/invitation-updates';
import { captureRealtimeCallInvitationOwnerFence } from '../invitations/owner-fence';
import { ensureRealtimeCallMicrophonePermissionWithPrompt } from '../media/realtime-call-permission';
import { describeStartFailure } from './start-failure';

export interface MasterVoiceCallInput {
  isAvailable: boolean;
  /**
   * Goes to the eligibility check, while masterUserId is whom the invitation rings. Without both,
   * nothing starts.
   */
  masterId?: string | null;
  masterUserId?: string | null;
  /** As it stands on the button. */
  price: ShownPrice;
  /** The button is to show this one, and to be pressed again. */
  onOtherPrice: (rule: BillingRuleSnapshot) => void;
  /**
   * Called instead of onRefused, never together with it.
   */
  onInsufficientBalance?: () => void;
  /** What is known of the master may have changed. */
  onRefused?: () => void;
  /** Only where the newcomer's free call applies to this master. */
  startNewcomerInvitation?: () => Promise<RealtimeCallInvitationWithSession>;
}

function confirmCall(
  { existingOrder, estimatedVoiceMinutes, ruleSnapshot }: BillingEligibilityResponse,
  t: Translate<'party'>,
): Promise<boolean> {
  const { unitCoins, stepMinutes } = ruleSnapshot;
  const stepUnit = formatVoiceBillingUnit(stepMinutes, resolveVoiceBillingUnitLocale(appI18n.language));
  const price = t('detail.voiceCall.price', { unitCoins, stepUnit });
  const body = existingOrder
    ? t('detail.voiceCall.existingOrderBody')
    : t('detail.voiceCall.estimatedBody', { count: estimatedVoiceMinutes });
  // Makes an awaited yes or no of the two buttons: cancel resolves false, confirm resolves true.
  return new Promise((answer) =>
    showDialog({
      title: t(existingOrder ? 'detail.voiceCall.existingOrderTitle' : 'detail.voiceCall.estimatedTitle'),
      message: `${price}\n${body}`,
      buttons: [
        {
          text: appI18n.t('realtimeCall:invitation.actions.cancel'),
          style: 'cancel',
          onPress: () => answer(false),
        },
        { text: t('detail.voiceCall.confirmButton'), onPress: () => answer(true) },
      ],
    }),
  );
}

/** Ends in an outgoing invitation, in one toast, or in nothing where the user has said no or has gone. */
export async function startMasterVoiceCall(
  input: MasterVoiceCallInput,
  t: Translate<'party'>,
): Promise<void> {
  const { isAvailable, masterId, masterUserId, onInsufficientBalance, startNewcomerInvitation } = input;
  if (!masterId || !masterUserId || !isAvailable) return;
  // Before it costs a recharge, or a form.
  if (!hasCallSdk()) return void showInfoToast(appI18n.t('realtimeCall:status.noCalls'));
  if (!requireCurrentPersonalProfile()) return;
  // Must come before the first await: a fence taken after a wait could not tell what changed
  // during it.
  const fence = captureRealtimeCallInvitationOwnerFence();
  if (!fence) return;

  // The prompt may stand open for long, so a granted microphone counts only if the caller is still
  // current.
  const hasMicrophone = async () =>
    (await ensureRealtimeCallMicrophonePermissionWithPrompt()) && fence.isCurrent();

  // Toast first, then one callback chosen by the billing code. An unknown or absent code counts as
  // a plain refusal.
  const refuse = (message: string, billingCode: unknown) => {
    showInfoToast(message);
    if (isInsufficientBalanceBillingCode(billingCode)) onInsufficientBalance?.();
    else input.onRefused?.();
  };

  const callForFree = async (invite: () => Promise<RealtimeCallInvitationWithSession>) => {
    if (!(await hasMicrophone())) return;
    // invite() sends its request as it is called, so the microphone has to be settled before this
    // line.
    const answer = await placeCall(invite(), fence.isCurrent, masterUserId);
    if (fence.isCurrent()) applyOutgoingRealtimeCallInvitationResponse(answer);
  };

  /** Null where the caller has gone, or has been told why there is no call at this price. */
  const makeOffer = async () => {
    const eligibility = await checkBillingEligibility({ scene: 'VOICE', masterId });
    if (!fence.isCurrent()) return null;
    // Compared before eligibility is looked at, so a caller who is also short of coins hears of
    // the new price first and is not sent to recharge for the old one.
    if (hasOtherPrice(eligibility, input.price)) {
      input.onOtherPrice(eligibility.ruleSnapshot);
      showInfoToast(t('common:paying.priceChanged'));
      return null;
    }
    if (eligibility.eligible) return eligibility;
    const message = resolveBillingFailReasonMessage({
      ...eligibility,
      scene: 'VOICE',
      language: appI18n.language,
      t,
    });
    refuse(message, eligibility.clientHints.failReasonCode);
    return null;
  };

  const callForCoins = async () => {
    const offer = await makeOffer();
    // The order matters: a cancel in the dialog ends here before any microphone prompt appears.
    // The second makeOffer below can still stop a confirmed call, for instance when the price
    // moved while the dialog was open.
    if (!offer || !(await confirmCall(offer, t)) || !fence.isCurrent() || !(await hasMicrophone())) return;
    // The question may have stood for a while.
    if (await makeOffer()) await startRealtimeCallInvitation(masterUserId);
  };

  try {
    await prepareVoiceRoomForRealtimeCall();
    if (fence.isCurrent())
      await (startNewcomerInvitation ? callForFree(startNewcomerInvitation) : callForCoins());
  } catch (error) {
    // A CallIsRinging passes without a toast. The billing code is read again here because
    // describeStartFailure gives back only text, and refuse needs the code to choose its callback.
    if (fence.isCurrent() && !(error instanceof CallIsRinging))
      refuse(describeStartFailure(error, t), readBillingFailReasonCode(error));
  }
}
