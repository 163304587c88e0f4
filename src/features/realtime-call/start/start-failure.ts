/*
 * Turns whatever a call start threw into one translated sentence for the user. The checks stand in
 * order and the first match wins: call-specific codes, then newcomer, self-call, profile and
 * billing refusals, and last the bare status. Anything that isn't an ApiError gets the general
 * text at once.
 */
import {
  REALTIME_CALL_ACTIVE_INVITATION_MESSAGE,
  REALTIME_CALL_SELF_INVITATION_MESSAGE,
} from '@orlavo/shared-types/realtime-call';
import { readBillingFailReasonCode, resolveBillingErrorCodeMessage } from '@/features/billing/public/hints';
import { readNewcomerConsultationBusinessError } from '@/features/newcomer-consultation/public/business-error';
import { isPersonalProfileRequiredError } from '@/features/user-profile/public/required-error';
import { appI18n, codeKey, type Translate } from '@/i18n';
import { ApiError } from '@/services/api';

export function describeStartFailure(error: unknown, t: Translate<'party'>): string {
  if (!(error instanceof ApiError)) return t('detail.voiceCall.errorBody');
  const { code, status, message } = error;
  if (code === 'MASTER_LIVE_HOST_BUSY') return appI18n.t('realtimeCall:invitation.errors.hostLiveBusy');
  if (code === 'MASTER_LIVE_PARTICIPATION_ACTIVE')
    return appI18n.t('realtimeCall:invitation.errors.leaveLiveFailed');
  const newcomerError = readNewcomerConsultationBusinessError(error);
  // The keys are tried in order, so a code without a text of its own falls to the default one.
  if (newcomerError)
    return appI18n.t([
      codeKey('newcomerConsultation:errors', newcomerError.code),
      'newcomerConsultation:errors.default',
    ]);
  // Matched by the shared message text, so both sides must use the same constant.
  if (status === 400 && message === REALTIME_CALL_SELF_INVITATION_MESSAGE)
    return t('detail.voiceCall.selfBody');
  if (isPersonalProfileRequiredError(error))
    return appI18n.t('realtimeCall:invitation.errors.personalProfileRequired');
  const billingCode = readBillingFailReasonCode(error);
  if (billingCode)
    return resolveBillingErrorCodeMessage({
      code: billingCode,
      scene: 'VOICE',
      language: appI18n.language,
      t,
    });
  // A 500 that matched nothing above ends here; a 409 goes on and is told apart by its message
  // alone.
  if (status !== 409) return t('detail.voiceCall.errorBody');
  return t(
    message === REALTIME_CALL_ACTIVE_INVITATION_MESSAGE
      ? 'detail.voiceCall.pendingBody'
      : 'detail.voiceCall.busyBody',
  );
}
