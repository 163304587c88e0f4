export { MasterChatKeyboardAuditScene } from '../keyboard-audit-scene';
