export { getTarotBillingError, releaseTarotUsage } from '../credits/tarot-credits.service';
export {
  TAROT_CREDIT_PACKS_QUERY_KEY,
  TAROT_PACK_ORDERS_QUERY_KEY,
  TAROT_QUOTA_QUERY_KEY,
  useReleaseTarotUsage,
  useReserveTarotUsage,
  useTarotPackOrders,
  useTarotQuota,
} from '../credits/use-tarot-credits';
