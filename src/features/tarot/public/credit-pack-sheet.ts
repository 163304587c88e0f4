export { TarotCreditPackSheet } from '../credits/TarotCreditPackSheet';
