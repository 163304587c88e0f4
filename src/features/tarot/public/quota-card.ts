export { TarotQuotaExhaustedCard } from '../credits/TarotQuotaExhaustedCard';
