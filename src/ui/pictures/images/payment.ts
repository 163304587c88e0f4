export { paymentIcons } from './payment-icons';
export { paymentImages } from './payment-images';
