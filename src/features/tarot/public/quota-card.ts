export { TarotQuotaExhaustedCard } from '../components/TarotQuotaExhaustedCard';
