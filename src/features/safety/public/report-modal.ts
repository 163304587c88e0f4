export { MasterChatReportModal, type MasterChatReportModalProps } from '../MasterChatReportModal';
export { ReportModal, type ReportModalProps, type ReportReason } from '../ReportModal';
