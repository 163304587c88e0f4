/*
 * Works out from the panel's facts which gift is chosen, what it costs and whether it can be sent,
 * and turns failure codes into message keys. It reads no store itself, so the same facts give the
 * same answer.
 */
import type { LiveGiftCatalogItem } from '@orlavo/shared-types/live-gift';
import type { GiftFailureCode, useLiveGiftPanelStore } from '../sending/panel-store';

export interface GiftPanelFacts {
  gifts: readonly LiveGiftCatalogItem[];
  catalogStatus: 'loading' | 'error' | 'empty' | 'ready';
  /** Null while it isn't known. */
  balance: number | null;
  balanceStatus: 'loading' | 'error' | 'ready';
  selectedGiftId: string | null;
  sendStatus: ReturnType<typeof useLiveGiftPanelStore.getState>['sendStatus'];
}

export function createGiftPanelViewModel(facts: GiftPanelFacts) {
  const { gifts, catalogStatus, balanceStatus, selectedGiftId, sendStatus } = facts;
  // A number that comes with another status than 'ready' is dropped, which also makes canSend
  // false.
  const balance = balanceStatus === 'ready' ? facts.balance : null;
  const selectedGift = gifts.find(({ giftId }) => giftId === selectedGiftId) ?? null;
  const totalCoins = selectedGift?.priceCoins ?? null;
  const isConfirming = sendStatus === 'confirming';
  const isProcessing = isConfirming || sendStatus === 'submitting';
  // With 30 coins and a gift of 50, canSend is true and hasSufficientBalance false.
  return {
    selectedGift,
    totalCoins,
    isConfirming,
    isProcessing,
    /** Also with too few coins: Send then offers more. */
    canSend: catalogStatus === 'ready' && balance !== null && selectedGift !== null && !isProcessing,
    hasSufficientBalance: balance !== null && totalCoins !== null && balance >= totalCoins,
  };
}

/**
 * Codes left out here, such as UNKNOWN, end up as 'liveGifts.errors.generic'.
 */
const FAILURES: Partial<
  Record<GiftFailureCode, 'otherPrice' | 'insufficientBalance' | 'giftUnavailable' | 'roomEnded'>
> = {
  OTHER_PRICE: 'otherPrice',
  INSUFFICIENT_BALANCE: 'insufficientBalance',
  GIFT_INACTIVE: 'giftUnavailable',
  GIFT_NOT_FOUND: 'giftUnavailable',
  ROOM_NOT_OPEN: 'roomEnded',
  LIVE_SESSION_NOT_ACTIVE: 'roomEnded',
};

/**
 * The const assertion keeps the result a union of exact keys instead of a plain string.
 */
export const resolveGiftFailureMessageKey = (code: GiftFailureCode) =>
  `liveGifts.errors.${FAILURES[code] ?? 'generic'}` as const;
