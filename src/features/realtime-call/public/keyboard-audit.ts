export { RealtimeCallKeyboardAuditScene } from '../inputs/RealtimeCallKeyboardAuditScene';
