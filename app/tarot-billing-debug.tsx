export { TarotBillingDebugScreen as default } from '@/features/tarot/credits/TarotBillingDebugScreen';
