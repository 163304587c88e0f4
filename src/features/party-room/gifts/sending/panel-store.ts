/*
 * Holds what the gift sheet shows and how far the current send has got, in one zustand store.
 * startSend hands out a key and moves to submitting, the markSend actions bring back the outcome,
 * and restorePendingCommand puts a stored gift back as confirming. During submitting and
 * confirming, selectGift and setQuantity do nothing, so that the panel goes on describing the gift
 * that may have been paid for.
 */
import type {
  LiveGiftErrorCode,
  LiveGiftQuantity,
  SendGiftRequest,
  SendGiftResponse,
} from '@orlavo/shared-types/live-gift';
import { create } from 'zustand';
import { newUuid } from '@/platform/ids';
import { onSignOut } from '@/store/sign-out-steps';

export type GiftFailureCode = LiveGiftErrorCode | 'OTHER_PRICE' | 'UNKNOWN';

interface PanelFacts {
  isVisible: boolean;
  /** The panel hides while this shows. */
  isRechargeVisible: boolean;
  roomId: string | null;
  selectedGiftId: string | null;
  quantity: LiveGiftQuantity;
  /** "Confirming" is a gift that may have been paid for. */
  sendStatus: 'idle' | 'submitting' | 'confirming' | 'succeeded' | 'failed';
  /** Of the gift that is being sent or confirmed. */
  activeIdempotencyKey: string | null;
  failureCode: GiftFailureCode | null;
  lastResponse: SendGiftResponse | null;
}

interface PanelState extends PanelFacts {
  openPanel: (roomId: string) => void;
  closePanel: () => void;
  openRecharge: () => void;
  closeRecharge: () => void;
  selectGift: (giftId: string) => void;
  setQuantity: (quantity: LiveGiftQuantity) => void;
  /** Gives the key to send with, or null where there is nothing to send. */
  startSend: (createKey?: () => string) => string | null;
  markSendConfirming: (key: string) => void;
  markSendSucceeded: (key: string, order: SendGiftResponse) => void;
  markSendFailed: (key: string, code: GiftFailureCode) => void;
  restorePendingCommand: (command: SendGiftRequest & { roomId: string }) => void;
  reset: () => void;
}

/**
 * These four fields are reset together, so that no key, failure or response outlives the attempt
 * it came from.
 */
const NO_ATTEMPT = {
  sendStatus: 'idle',
  activeIdempotencyKey: null,
  failureCode: null,
  lastResponse: null,
} as const;

const INITIAL: PanelFacts = {
  ...NO_ATTEMPT,
  isVisible: false,
  isRechargeVisible: false,
  roomId: null,
  selectedGiftId: null,
  quantity: 1,
};

export const createLiveGiftIdempotencyKey = (): string => `gift-${newUuid()}`;

const isUnderWay = ({ sendStatus }: PanelFacts) => sendStatus === 'submitting' || sendStatus === 'confirming';

/** The gift sheet and what is being sent from it. The outcome of an attempt counts only under its own key. */
export const useLiveGiftPanelStore = create<PanelState>((set, get) => ({
  ...INITIAL,

  openPanel(id) {
    const roomId = id.trim();
    if (!roomId) return;
    set((state) => {
      // Another room drops the attempt but keeps the chosen gift and quantity. The same room only
      // brings the panel back into view, with a send that is under way still on it.
      if (state.roomId !== roomId)
        return { ...NO_ATTEMPT, roomId, isVisible: true, isRechargeVisible: false };
      // Returning the same state object makes zustand skip its listeners, here and in the other
      // actions, so a call that changes nothing causes no redraw.
      return state.isVisible ? state : { isVisible: true };
    });
  },
  closePanel: () =>
    set((state) =>
      state.isVisible || state.isRechargeVisible ? { isVisible: false, isRechargeVisible: false } : state,
    ),
  openRecharge: () =>
    set((state) => {
      // Going to recharge answers this failure, so it is cleared and the sheet is idle again with
      // the same gift chosen. Other failures stay.
      if (state.failureCode === 'INSUFFICIENT_BALANCE') return { ...NO_ATTEMPT, isRechargeVisible: true };
      return state.isRechargeVisible ? state : { isRechargeVisible: true };
    }),
  closeRecharge: () => set((state) => (state.isRechargeVisible ? { isRechargeVisible: false } : state)),

  selectGift(id) {
    // A blank id or the gift already chosen changes nothing. A different gift also wipes the last
    // outcome, so that a failure or response is never shown beside a gift it doesn't belong to.
    const selectedGiftId = id.trim();
    set((state) =>
      !selectedGiftId || isUnderWay(state) || state.selectedGiftId === selectedGiftId
        ? state
        : { ...NO_ATTEMPT, selectedGiftId },
    );
  },
  setQuantity: (quantity) =>
    set((state) => (isUnderWay(state) || state.quantity === quantity ? state : { ...NO_ATTEMPT, quantity })),

  startSend(createKey = createLiveGiftIdempotencyKey) {
    const state = get();
    // A second tap gets the key of the running attempt and sets nothing: while gift-1 is
    // submitting, the answer is gift-1 again. A fresh key here could book the gift twice.
    if (isUnderWay(state)) return state.activeIdempotencyKey;
    if (!state.roomId || !state.selectedGiftId) return null;
    const activeIdempotencyKey = state.activeIdempotencyKey ?? createKey();
    set({ ...NO_ATTEMPT, sendStatus: 'submitting', activeIdempotencyKey });
    return activeIdempotencyKey;
  },
  // Keeps the key, because the final outcome still has to arrive under it. An attempt that has
  // already ended can't be reopened, as it is no longer submitting.
  markSendConfirming: (key) =>
    set((state) =>
      state.sendStatus === 'submitting' && state.activeIdempotencyKey === key
        ? { sendStatus: 'confirming' }
        : state,
    ),
  // Accepted from submitting and from confirming. It clears the key, so a later outcome for the
  // same attempt finds null there and is ignored.
  markSendSucceeded: (key, lastResponse) =>
    set((state) =>
      state.activeIdempotencyKey === key ? { ...NO_ATTEMPT, sendStatus: 'succeeded', lastResponse } : state,
    ),
  markSendFailed: (key, failureCode) =>
    set((state) =>
      state.activeIdempotencyKey === key ? { ...NO_ATTEMPT, sendStatus: 'failed', failureCode } : state,
    ),
  // The stored command wins over whatever is chosen on the panel, since it may be paid for
  // already. It doesn't change whether the panel is visible, and repeating it for the gift already
  // shown as confirming changes nothing.
  restorePendingCommand: ({ roomId, giftId, quantity, idempotencyKey }) =>
    set((state) => {
      const isShown =
        state.sendStatus === 'confirming' &&
        state.activeIdempotencyKey === idempotencyKey &&
        state.roomId === roomId &&
        state.selectedGiftId === giftId &&
        state.quantity === quantity;
      if (isShown) return state;
      return {
        ...NO_ATTEMPT,
        sendStatus: 'confirming',
        activeIdempotencyKey: idempotencyKey,
        roomId,
        selectedGiftId: giftId,
        quantity,
      };
    }),
  // Zustand merges this into the state, so the facts go back to their start and the actions stay.
  reset: () => set(INITIAL),
}));

const panel = useLiveGiftPanelStore.getState;

export const openLiveGiftPanel = (roomId: string): void => panel().openPanel(roomId);
export const closeLiveGiftPanel = (): void => panel().closePanel();
export const resetLiveGiftPanelStore = (): void => panel().reset();

// Registered as the module loads, so that the next account doesn't find the gift, key or outcome
// of the last one.
onSignOut(resetLiveGiftPanelStore);
