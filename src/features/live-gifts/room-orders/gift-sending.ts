/*
 * Wires createGiftSending to the real clock, app activity, order requests, stored reports and
 * wallet. The sequence of a send lives there; only its collaborators are chosen here.
 */
import { systemClock } from '@/core/clock';
import { isAppActive } from '@/core/foreground';
import { subscribeAppActivity } from '@/platform/app-state';
import { refreshWallet, updateWalletFromBalance } from '../sending/wallet';
import { createGiftSending } from './create-gift-sending';
import { getReportScope, giftReports } from './gift-reports';
import {
  getTencentGiftOrderByIdempotency,
  prepareTencentLiveGift,
  reportTencentGiftProviderResult,
} from './orders';

/**
 * Built once when the module loads, so all callers share one sender and whatever it keeps between
 * calls.
 */
export const sendRoomGift = createGiftSending({
  clock: systemClock,
  activity: { isActive: isAppActive, subscribe: subscribeAppActivity },
  getScope: getReportScope,
  prepare: prepareTencentLiveGift,
  query: getTencentGiftOrderByIdempotency,
  report: reportTencentGiftProviderResult,
  reports: giftReports,
  onCharged: updateWalletFromBalance,
  onBalanceUnknown: refreshWallet,
});
