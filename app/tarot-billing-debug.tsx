export { TarotBillingDebugScreen as default } from '@/features/tarot/screens/TarotBillingDebugScreen';
