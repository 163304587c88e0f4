export { TarotMagicScene, TarotMagicSceneScreen } from '@/features/character-scenes';
export { TarotCreditPackSheet } from './components/TarotCreditPackSheet';
export { TarotQuotaExhaustedCard } from './components/TarotQuotaExhaustedCard';
export { TarotReadingDrawOverlay } from './draw/TarotReadingDrawOverlay';
export { TAROT_CREDIT_PACKS_QUERY_KEY, useTarotQuota } from './hooks/use-tarot-credits';
