export { MasterChatReportModal, type MasterChatReportModalProps } from '../modals/MasterChatReportModal';
