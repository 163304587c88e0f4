export {
  isPaymentPresentationBusy,
  usePaymentPresentationBlocker,
  usePaymentPresentationBusy,
} from '../presentation-lock';
