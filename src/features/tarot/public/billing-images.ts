export { tarotBillingImages } from '../credits/billing-images';
