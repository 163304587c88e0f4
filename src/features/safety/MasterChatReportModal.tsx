/*
 * Opens the report dialog under the master chat's analytics and test names, which come after the
 * spread and so win.
 */
import { ReportModal, type ReportModalProps, type ReportReason } from './ReportModal';

export type MasterChatReportModalProps<Reason extends ReportReason> = ReportModalProps<Reason>;

export const MasterChatReportModal = <Reason extends ReportReason>(
  props: MasterChatReportModalProps<Reason>,
) => <ReportModal {...props} analytics="master-chat.master_chat_report_modal" testID="master-chat-report" />;
