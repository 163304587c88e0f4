import type { BillingEligibilityResponse } from '@orlavo/shared-types/billing';
import type { RealtimeCallInvitationWithSession } from '@orlavo/shared-types/realtime-call';
import {
  isInsufficientBalanceBillingCode,
  readBillingFailReasonCode,
  resolveBillingFailReasonMessage,
} from '@/features/billing/public/hints';
import { checkBillingEligibility } from '@/features/billing/public/snapshot';
import { prepareVoiceRoomForRealtimeCall } from '@/features/microphone/public/users';
import { requireCurrentPersonalProfile } from '@/features/user-profile/public/requirement';
import { appI18n, type Translate } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { showInfoToast } from '@/store/toast.store';
import { CallIsRinging, placeCall, startRealtimeCallInvitation } from '../invitations/invitation-actions';
import { applyOutgoingRealtimeCallInvitationResponse } from '../invitations/invitation-updates';
import { captureRealtimeCallInvitationOwnerFence } from '../invitations/owner-fence';
import { ensureRealtimeCallMicrophonePermissionWithPrompt } from '../media/realtime-call-permission';
import { describeStartFailure } from './start-failure';

export interface MasterVoiceCallInput {
  isAvailable: boolean;
  masterId?: string | null;
  masterUserId?: string | null;
  onInsufficientBalance?: () => void;
  /** Only where the newcomer's free call applies to this master. */
  startNewcomerInvitation?: () => Promise<RealtimeCallInvitationWithSession>;
}

const confirmCall = (
  { existingOrder, estimatedVoiceMinutes }: BillingEligibilityResponse,
  t: Translate<'party'>,
) =>
  new Promise<boolean>((answer) =>
    showDialog({
      title: t(existingOrder ? 'detail.voiceCall.existingOrderTitle' : 'detail.voiceCall.estimatedTitle'),
      message: existingOrder
        ? t('detail.voiceCall.existingOrderBody')
        : t('detail.voiceCall.estimatedBody', { count: estimatedVoiceMinutes }),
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

/** Ends in an outgoing invitation, in one toast, or in nothing where the user has said no or has gone. */
export async function startMasterVoiceCall(
  input: MasterVoiceCallInput,
  t: Translate<'party'>,
): Promise<void> {
  const { isAvailable, masterId, masterUserId, onInsufficientBalance, startNewcomerInvitation } = input;
  if (!masterId || !masterUserId || !isAvailable || !requireCurrentPersonalProfile()) return;
  const fence = captureRealtimeCallInvitationOwnerFence();
  if (!fence) return;

  const hasMicrophone = async () =>
    (await ensureRealtimeCallMicrophonePermissionWithPrompt()) && fence.isCurrent();

  const refuse = (message: string, billingCode: unknown) => {
    showInfoToast(message);
    if (isInsufficientBalanceBillingCode(billingCode)) onInsufficientBalance?.();
  };

  const callForFree = async (invite: () => Promise<RealtimeCallInvitationWithSession>) => {
    if (!(await hasMicrophone())) return;
    const answer = await placeCall(invite(), fence.isCurrent);
    if (fence.isCurrent()) applyOutgoingRealtimeCallInvitationResponse(answer);
  };

  const callForCoins = async () => {
    const eligibility = await checkBillingEligibility({ scene: 'VOICE', masterId });
    if (!fence.isCurrent()) return;
    if (!eligibility.eligible) {
      const message = resolveBillingFailReasonMessage({
        ...eligibility,
        scene: 'VOICE',
        language: appI18n.language,
        t,
      });
      return refuse(message, eligibility.clientHints.failReasonCode);
    }
    if ((await confirmCall(eligibility, t)) && fence.isCurrent() && (await hasMicrophone()))
      await startRealtimeCallInvitation(masterUserId);
  };

  try {
    await prepareVoiceRoomForRealtimeCall();
    if (fence.isCurrent())
      await (startNewcomerInvitation ? callForFree(startNewcomerInvitation) : callForCoins());
  } catch (error) {
    if (fence.isCurrent() && !(error instanceof CallIsRinging))
      refuse(describeStartFailure(error, t), readBillingFailReasonCode(error));
  }
}
