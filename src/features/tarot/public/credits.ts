export { TAROT_CREDIT_PACKS_QUERY_KEY, useTarotQuota } from '../hooks/use-tarot-credits';
