/*
 * Shows the minimised room as a pill that opens it again or closes it. Closing only moves the
 * store to "exiting" and raises its exit request; the room's own page does the leaving.
 */
import { usePathname } from 'expo-router';
import { MiniWindowPill } from '@/features/rooms/public/mini-window';
import {
  type BusinessLiveTarget,
  requestBusinessLiveExit,
  useBusinessLivePresentation,
} from './business-live.store';

interface BusinessLiveMiniWindowProps {
  target: BusinessLiveTarget;
  onExpand: () => void;
}

/** Stands for the minimised live room. */
export function BusinessLiveMiniWindow({ target, onExpand }: BusinessLiveMiniWindowProps) {
  const coverUrl = useBusinessLivePresentation((state) => state.coverUrl);
  // Ends when the session is cleared, or when a failed exit puts the phase back to "active".
  const isExiting = useBusinessLivePresentation((state) => state.phase === 'exiting');
  return (
    <MiniWindowPill
      // It would cover what is being written.
      isVisible={usePathname() !== '/direct-message'}
      isHost={target.kind === 'anchor'}
      coverUrl={coverUrl}
      onOpen={onExpand}
      onClose={() => requestBusinessLiveExit(target.key)}
      isClosing={isExiting}
      analytics="tencent_live.mini_window"
      testID="tencent-live-mini-window"
    />
  );
}
