export { TarotBillingDebugScreen as default } from '@/features/shell/routes/redirects';
