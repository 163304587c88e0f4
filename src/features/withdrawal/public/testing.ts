export { describeRequestFailure } from '../cash-out/request-failure';
export type { WithdrawalTexts } from '../controls/texts';
