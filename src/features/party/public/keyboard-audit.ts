export { PartyKeyboardAuditScene } from '../keyboard-audit-scene';
