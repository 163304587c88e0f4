/*
 * Fetches the order's state and passes it through apply, which publishes only when another object
 * has won. sync is for a current visit; requestSync skips that first check, so its request goes
 * out regardless, but the answer is dropped once the visit is over.
 */
import type { StoreApi } from 'zustand/vanilla';
import { getErrorStatus } from '@/core/failure';
import { type ConsultationState, chooseConsultationState } from './consultation-state';
import type { MessageIds, RoomDependencies, RoomState, Stay } from './room-state';

interface OrderSync extends Stay {
  store: StoreApi<RoomState>;
  request(ids: MessageIds): ReturnType<RoomDependencies['sync']>;
}

/** Keeps the paid order behind the room current, and tells billing of the messages that move it on. */
export function createOrderSync({ store, request, isCurrent, publish }: OrderSync) {
  let plainSync: Promise<ConsultationState | null> | null = null;

  function apply(next: ConsultationState) {
    const held = store.getState().consultationState;
    const consultationState = chooseConsultationState(held, next);
    if (consultationState !== held) publish({ consultationState });
    return consultationState;
  }

  /** Asks also for somebody who has left the room. */
  async function requestSync(ids: MessageIds) {
    try {
      const next = await request(ids);
      return isCurrent() ? apply(next) : null;
    } catch (error) {
      if (!isCurrent()) return null;
      // A 404 resolves with the state already held, so callers see no failure.
      if (getErrorStatus(error) === 404) return store.getState().consultationState;
      throw error;
    }
  }

  async function sync(ids: MessageIds = {}) {
    if (!isCurrent()) return null;
    // A request that names a message isn't shared, since a plain one under way wouldn't carry its
    // id.
    if (ids.customerMessageId || ids.masterMessageId) return requestSync(ids);
    plainSync ??= requestSync({}).finally(() => {
      plainSync = null;
    });
    return plainSync;
  }

  return {
    apply,
    requestSync,
    sync,
    syncQuietly: (ids?: MessageIds) => void sync(ids).catch(() => {}),
  };
}
