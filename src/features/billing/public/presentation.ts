export { usePaymentPresentationBlocker, usePaymentPresentationBusy } from '../presentation-lock';
