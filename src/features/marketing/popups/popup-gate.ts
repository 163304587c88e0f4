const UNDISTURBED_PATH = /^\/(login|auth|realtime-call|payment)(\/|$)/;

interface Busy {
  callBusy: boolean;
  paymentBusy: boolean;
  consultationBusy: boolean;
}

/** Holds for popups and for notices alike. */
export const canShowMarketingPopup = (
  path: string,
  { callBusy, paymentBusy, consultationBusy }: Busy,
): boolean => !callBusy && !paymentBusy && !consultationBusy && !UNDISTURBED_PATH.test(path);
