/*
 * Ties a room's like count to the native side and offers the operation that sends likes. Pushed
 * counts reach the hook through the store; sending reports only success or failure to its
 * callbacks.
 */
import { nativeOperation } from './operation';
import { PerLiveStore } from './per-live-store';
import { fieldReaders, readNumber } from './pushed-fields';
import { perLiveAccessor, usePerLiveAccessor } from './use-per-live-accessor';

interface LikeState {
  totalLikeCount: number;
}

export const likes = perLiveAccessor({
  store: new PerLiveStore<LikeState>('LikeStore', { totalLikeCount: 0 }),
  fields: fieldReaders<LikeState>({ totalLikeCount: readNumber }),
  operations: {
    sendLike: nativeOperation<{ liveID: string; count: number }>('sendLike', 'Send like failed'),
  },
  // The room's own listeners under this feature's names; removeAll takes no callback.
  forRoom: ({ add, removeAll }) => ({ addLikeListener: add, removeLikeListener: removeAll }),
});

export const useLikeState = (liveID: string | undefined) => usePerLiveAccessor(likes, liveID);
