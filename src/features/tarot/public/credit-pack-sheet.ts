export { TarotCreditPackSheet } from '../components/TarotCreditPackSheet';
