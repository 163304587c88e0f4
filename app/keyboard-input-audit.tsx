export { KeyboardInputAuditScreen as default } from '@/features/shell/routes/redirects';
