export { MasterChatReportModal } from '../modals/MasterChatReportModal';
