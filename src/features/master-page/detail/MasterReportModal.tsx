/*
 * Wraps the shared report modal for reports about a master. Its fixed analytics name and testID
 * follow the spread props, so they win.
 */
import type { UserMasterReportReason } from '@orlavo/shared-types/safety';
import { ReportModal, type ReportModalProps } from '@/features/safety/public/report-modal';

export type MasterReportModalProps = Omit<
  ReportModalProps<UserMasterReportReason>,
  'reasonOptions' | 'titleKey'
>;

export const MasterReportModal = (props: MasterReportModalProps) => (
  <ReportModal {...props} analytics="master.master_report_modal" testID="master-report" />
);
