/*
 * Declares the like state kept for each live, with a total that starts at 0, the operation that
 * sends likes and the listener functions, and offers it for one room through `useLikeState`.
 */
import { nativeOperation } from '../calls/operation';
import { PerLiveStore } from '../stores/per-live-store';
import { fieldReaders, readNumber } from '../stores/pushed-fields';
import { perLiveAccessor, usePerLiveAccessor } from '../stores/use-per-live-accessor';

interface LikeState {
  totalLikeCount: number;
}

export const likes = perLiveAccessor({
  store: new PerLiveStore<LikeState>('LikeStore', { totalLikeCount: 0 }),
  fields: fieldReaders<LikeState>({ totalLikeCount: readNumber }),
  operations: {
    sendLike: nativeOperation<{ liveID: string; count: number }>('sendLike', 'Send like failed'),
  },
  // `Like` ends its own subscription through the handle that `addLikeListener` returns, since
  // `removeLikeListener` is bound to `removeAll`.
  forRoom: ({ add, removeAll }) => ({ addLikeListener: add, removeLikeListener: removeAll }),
});

export const useLikeState = (liveID: string | undefined) => usePerLiveAccessor(likes, liveID);
