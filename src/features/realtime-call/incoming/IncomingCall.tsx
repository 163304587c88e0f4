/*
 * Connects one incoming invitation to its modal. Accept, reject and report each run as an async
 * action of their own, whose running flag goes back to the modal as a busy state. Accepting and
 * rejecting start at once, while reporting first asks for confirmation in a dialog.
 */
import type { RealtimeCallInvitation } from '@orlavo/shared-types/realtime-call';
import { useTranslation } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import type { OpenAcceptedCallRoute } from '../invitations/room-opener';
import { acceptIncomingInvitation, rejectIncomingInvitation, reportAndBlockCaller } from './answer-call';
import { RealtimeCallIncomingInvitationModal } from './RealtimeCallIncomingInvitationModal';

interface IncomingCallProps {
  invitation: RealtimeCallInvitation;
  openRoom: OpenAcceptedCallRoute;
}

export function IncomingCall({ invitation, openRoom }: IncomingCallProps) {
  const { t } = useTranslation('realtimeCall');
  // The three actions are guarded separately, so a running accept doesn't by itself hold back a
  // reject. Accept and reject check for themselves that the invitation still rings.
  const accept = useAsyncSingleFlight(() => acceptIncomingInvitation(invitation.invitationId, openRoom));
  const reject = useAsyncSingleFlight(() => rejectIncomingInvitation(invitation.invitationId));
  const report = useAsyncSingleFlight(() => reportAndBlockCaller(invitation));

  // Cancel has no handler and leaves the invitation untouched.
  const confirmReport = () =>
    showDialog({
      title: t('invitation.actions.reportAndBlock'),
      message: t('invitation.incoming.reportBody'),
      buttons: [
        { text: t('invitation.actions.cancel'), style: 'cancel' },
        { text: t('invitation.actions.reportAndBlock'), style: 'destructive', onPress: report.run },
      ],
    });

  return (
    <RealtimeCallIncomingInvitationModal
      invitation={invitation}
      isAccepting={accept.isRunning}
      isRejecting={reject.isRunning}
      isReporting={report.isRunning}
      onAccept={accept.run}
      onClose={reject.run}
      onReportAndBlock={confirmReport}
    />
  );
}
