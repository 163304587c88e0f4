/*
 * Runs a report from the opening of the form to the dialog that confirms it. Opening fills in the
 * details, filing sends the report, and for a master the end of the consultation follows. These
 * steps share a ref that remembers a master's accepted report, so a new try after a failed end
 * repeats the end alone. Each side has its own schema of reasons, which both fills the options and
 * checks the choice.
 */
import { masterUserReportReasonSchema, userMasterReportReasonSchema } from '@orlavo/shared-types/safety';
import { useRef, useState } from 'react';
import { getServerMessage } from '@/core/failure';
import type { MasterChatReportModalProps, ReportReason } from '@/features/safety/public/report-modal';
import {
  reportAndBlockUser,
  reportMaster,
  resolveAccountBlockLimitMessage,
} from '@/features/safety/public/service';
import { useTranslation } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { showErrorToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import type { MasterChatRoomMessage } from '../state/room-message';
import type { MasterChatRoom } from '../state/use-master-chat-room';
import { fitDetails } from './flow-rules';

const FIRST_REASON = 'spam';

/** Either side reports the other. A master's report also blocks the customer and ends the consultation. */
export function useReportFlow({ side, session, counterpart, endConsultation }: MasterChatRoom) {
  const { t } = useTranslation('party');
  const isMasterView = side === 'master';
  const [visible, setVisible] = useState(false);
  const [reason, setReason] = useState<ReportReason>(FIRST_REASON);
  const [details, setDetails] = useState('');
  // Sent when the customer or master has emptied the details. Nothing on the screen reads it, so a
  // ref is enough.
  const defaultDetails = useRef('');
  // True from a master's accepted report until the consultation has ended. Without it, a second
  // try would report and block the same user again.
  const awaitsOnlyEnd = useRef(false);

  const tell = (title: string, message: string) =>
    showDialog({ title, message, buttons: [{ text: t('detail.textChat.messageMenu.acknowledge') }] });

  function start(message?: MasterChatRoomMessage) {
    if (!counterpart) return;
    // The user's id leads the message's text: id 42 and the text hello give 42:hello, and without
    // a message 42: remains. The cut to 500 applies to the whole.
    defaultDetails.current = fitDetails(`${counterpart.userId}:${message?.text ?? ''}`);
    if (!message) setReason(FIRST_REASON);
    setDetails(defaultDetails.current);
    setVisible(true);
  }

  async function file() {
    if (!session || !counterpart) throw new Error('The room is not open.');
    const text = fitDetails(details) || defaultDetails.current;
    if (!isMasterView) {
      // A reason that isn't in this side's schema throws here, before anything is sent.
      const reasonCode = userMasterReportReasonSchema.parse(reason);
      await reportMaster({ masterId: session.masterId, reasonCode, details: text });
    } else if (!awaitsOnlyEnd.current) {
      await reportAndBlockUser(counterpart.userId, masterUserReportReasonSchema.parse(reason), text);
      // Set only after the request has succeeded, so a failed report is sent again in full.
      awaitsOnlyEnd.current = true;
    }
  }

  function explain(error: unknown) {
    const limit = resolveAccountBlockLimitMessage(error, () => t('voiceRoom.errors.blacklistLimitReached'));
    // A reached limit of blocks gets a toast. Other failures get a dialog, with the server's own
    // words where there are some.
    if (limit) return void showErrorToast(limit);
    tell(
      t('detail.textChat.messageMenu.reportErrorTitle'),
      getServerMessage(error) || t('detail.textChat.messageMenu.reportErrorBody'),
    );
  }

  const report = useAsyncSingleFlight(async () => {
    try {
      await file();
    } catch (error) {
      return explain(error);
    }
    // Only a master's report ends the consultation. A null answer counts as a failure just like a
    // rejection, and leaves the form open with the ref still set, ready for the next try.
    if (isMasterView && !(await endConsultation().catch(() => null)))
      return void showErrorToast(t('detail.textChat.endFailed'));
    awaitsOnlyEnd.current = false;
    setVisible(false);
    setReason(FIRST_REASON);
    setDetails('');
    tell(
      t('detail.textChat.messageMenu.reportSuccessTitle'),
      t('detail.textChat.messageMenu.reportSuccessBody'),
    );
  });

  const modal: MasterChatReportModalProps<ReportReason> = {
    visible,
    reason,
    details,
    reasonOptions: (isMasterView ? masterUserReportReasonSchema : userMasterReportReasonSchema).options,
    titleKey: isMasterView ? 'detail.safety.reportUserModalTitle' : 'detail.safety.reportModalTitle',
    alsoBlocks: isMasterView,
    isSubmitting: report.isRunning,
    onSelectReason: setReason,
    onChangeDetails: setDetails,
    onSubmit: () => void report.run(),
    onClose: () => setVisible(false),
  };
  return { isRunning: report.isRunning, start, modal };
}
