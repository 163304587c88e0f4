export {
  TAROT_CREDIT_PACKS_QUERY_KEY,
  useTarotPackOrders,
  useTarotQuota,
} from '../credits/use-tarot-credits';
