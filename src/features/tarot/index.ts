export { TarotQuotaExhaustedCard } from './components/TarotQuotaExhaustedCard';
export {
  TAROT_CREDIT_PACKS_QUERY_KEY,
  TAROT_QUOTA_QUERY_KEY,
  useTarotQuota,
} from './hooks/use-tarot-credits';
