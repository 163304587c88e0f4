import type { ConsultationOrderEndReason } from '@orlavo/shared-types/billing';
import { formatDuration } from '@/core/time/duration';
import { appI18n } from '@/i18n';
import { showInfoToast } from '@/store/toast.store';
import type { CallEnd } from '../session/dependencies';
import { showNotice } from '../signaling/follow-invitations';

const BY_CUSTOMER: Partial<
  Record<ConsultationOrderEndReason, 'summary.endedBy.customer' | 'summary.endedBy.customerBalance'>
> = {
  USER_HANGUP: 'summary.endedBy.customer',
  INSUFFICIENT_BALANCE_ON_NEXT_STEP: 'summary.endedBy.customerBalance',
};

/** A master learns who has ended the call and how long it was, a customer that nobody came. */
export function tellHowItEnded({ isOwnEnd, settlement, call }: CallEnd) {
  const t = appI18n.getFixedT(null, 'realtimeCall');
  const { startedAt, endReason } = settlement?.order ?? {};
  const length = startedAt && settlement && formatDuration(settlement.settlementSnapshot.voiceDurationSec);

  if (isOwnEnd) {
    if (length) showInfoToast(`${t('summary.endedBy.user')} · ${length}`);
  } else if (!settlement || call.failure) {
    showNotice(t('room.failure.gone'));
  } else if (length) {
    const reason = (endReason && BY_CUSTOMER[endReason]) ?? 'summary.endedBy.system';
    const name = call.counterpart?.name.trim() || t('chat.participantPeer');
    showNotice(t(reason, { name }), `${t('summary.rows.connectedTime')} ${length}`);
  } else {
    showNotice(t('invitation.outgoing.endedTitle'), t('invitation.outgoing.endedBody'));
  }
}
