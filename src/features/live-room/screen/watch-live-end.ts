import { addLiveListListener } from '@/features/live-kit/live-list/use-live-list-state';
import { readEvent } from '../viewer/read-event';

/** Tells when the room is over, or the user has been put out of it. Gives back its own end. */
export function watchLiveEnd(liveID: string, onEnd: (how: 'ended' | 'removed') => void): () => void {
  const endFor = (how: 'ended' | 'removed') => (event: unknown) => {
    if ((readEvent(event).liveID ?? liveID) === liveID) onEnd(how);
  };
  const handles = [
    addLiveListListener('onLiveEnded', endFor('ended')),
    addLiveListListener('onKickedOutOfLive', endFor('removed')),
  ];
  return () => {
    for (const handle of handles) handle?.remove();
  };
}
