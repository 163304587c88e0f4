/*
 * Keeps what the native side tells about gifts per room and offers the calls on them. Pushed
 * values pass through the field readers into the store; `perLiveAccessor` ties store, readers and
 * operations together, and `useGiftState` gives components that bundle for one room. Sending a
 * gift changes nothing in this store by itself.
 */
import { callNativeAPI } from '../calls/call-native-api';
import { assertGiven, assertSuccess, nativeOperation, operation } from '../calls/operation';
import { nativeTimeoutError } from '../calls/state-result';
import { PerLiveStore } from '../stores/per-live-store';
import { fieldReaders, readList } from '../stores/pushed-fields';
import { perLiveAccessor, usePerLiveAccessor } from '../stores/use-per-live-accessor';

export interface LiveGift {
  giftID: string;
  name?: string;
  /** The price. */
  coins?: number;
  iconURL?: string;
  resourceURL?: string;
}

export interface LiveGiftCategory {
  giftList: LiveGift[];
}

interface GiftState {
  /** Gifts, or categories of them. */
  usableGifts: (LiveGift | LiveGiftCategory)[];
}

const giftStore = new PerLiveStore<GiftState>('GiftStore', { usableGifts: [] });

const operations = {
  refreshUsableGifts: nativeOperation('refreshUsableGifts', 'Refresh usable gifts failed'),
  /** After a native time-out error the gift may still have been sent. */
  sendGift: operation<{ liveID: string; giftID: string; count: number }>(async (params) => {
    // Checked before the native call, so a request refused here sends nothing.
    assertGiven(params, ['liveID', 'giftID'], ['count']);
    const result = await callNativeAPI('sendGift', params);
    // Must come before `assertSuccess`: a timed-out result is unsuccessful too, and would
    // otherwise be reported as a plain failure, though the gift may have gone through.
    if (!result.success && result.timedOut) throw nativeTimeoutError('Send gift timed out');
    assertSuccess(result, 'Send gift failed');
  }),
  setLanguage: nativeOperation<{ liveID: string; language: string }>('setLanguage', 'Set language failed', {
    filled: ['liveID', 'language'],
  }),
};

export const gifts = perLiveAccessor({
  store: giftStore,
  fields: fieldReaders<GiftState>({ usableGifts: readList }),
  operations,
  forRoom: ({ add, removeAll }) => ({ addGiftListener: add, removeGiftListener: removeAll }),
});

export const useGiftState = (liveID: string | undefined) => usePerLiveAccessor(gifts, liveID);
