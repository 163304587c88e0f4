export { IdentityKeyboardAuditScene, MasterKeyboardAuditScene } from '../keyboard-audit-scenes';
