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

  const byCustomer = endReason && BY_CUSTOMER[endReason];

  if (isOwnEnd) {
    if (length) showInfoToast(`${t('summary.endedBy.user')} · ${length}`);
  } else if (length && (byCustomer || !call.failure)) {
    // Whoever was offline when the customer hung up finds the room closed, which looks like a failure.
    const name = call.counterpart?.name.trim() || t('chat.participantPeer');
    showNotice(
      t(byCustomer ?? 'summary.endedBy.system', { name }),
      `${t('summary.rows.connectedTime')} ${length}`,
    );
  } else if (!settlement || call.failure) {
    showNotice(t('room.failure.gone'));
  } else {
    showNotice(t('invitation.outgoing.endedTitle'), t('invitation.outgoing.endedBody'));
  }
}
