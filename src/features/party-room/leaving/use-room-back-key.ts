import { useEffect, useEffectEvent } from 'react';
import { subscribeBackKey } from '@/platform/back-key';
import { isOnRoomScreen } from '../entry/leave-room-screen';

/** The back key closes what is open in the room, and only then leaves it. */
export function useRoomBackKey(isOpen: boolean, close: () => void): void {
  const closeLatest = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    return subscribeBackKey(() => {
      if (!isOnRoomScreen()) return false;
      closeLatest();
      return true;
    });
  }, [isOpen]);
}
