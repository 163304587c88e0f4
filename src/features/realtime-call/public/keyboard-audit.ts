export { RealtimeCallKeyboardAuditScene } from '../keyboard-audit-scene';
