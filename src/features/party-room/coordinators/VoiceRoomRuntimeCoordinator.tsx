import { usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';
import { keepLoading } from '@/core/keep-loading';
import { getLiveRoomRoute } from '../entry/room-route';
import { selectActiveRoomId, useVoiceRoomRuntimeStore } from '../runtime/room-state';

/** Keeps the active party room running on every page. Its code comes with the first room that the user goes to. */
export function VoiceRoomRuntimeCoordinator() {
  const hasRoom = useVoiceRoomRuntimeStore(
    (state) => selectActiveRoomId(state) !== null || state.pendingJoinRoomId !== null,
  );
  const pathname = useRef('');
  pathname.current = usePathname();

  useEffect(() => {
    if (!hasRoom) return undefined;
    let isOver = false;
    let stop = () => {};
    const isRoomInView = () =>
      pathname.current === getLiveRoomRoute(useVoiceRoomRuntimeStore.getState().activeRoomMediaMode);
    void keepLoading(() => import('../upkeep/active-room')).then(({ startActiveRoomUpkeep }) => {
      if (!isOver) stop = startActiveRoomUpkeep(isRoomInView);
    });
    return () => {
      isOver = true;
      stop();
    };
  }, [hasRoom]);

  return null;
}
