/*
 * Mounts the live layer when a room session first appears in the store and keeps it mounted after
 * that session ends. The layer's code and the live texts load together at that moment.
 */
import { lazy, Suspense, useState } from 'react';
import { keepLoading } from '@/core/keep-loading';
import { registerMicrophoneUser } from '@/features/microphone/public/users';
import { loadLiveTexts } from '@/i18n';
import { useBusinessLivePresentation } from '../presentation/business-live.store';
import { liveRoomUser } from '../stay/give-way-to-call';

registerMicrophoneUser('live', liveRoomUser);

const BusinessLiveLayer = lazy(() =>
  keepLoading(async () => {
    const [layer] = await Promise.all([import('../presentation/BusinessLiveLayer'), loadLiveTexts()]);
    return { default: layer.BusinessLiveLayer };
  }),
);

/** Stands over the pages, so that a live room outlives them. Loads nothing before the first room. */
export function TencentBusinessHost() {
  const hasRoom = useBusinessLivePresentation((state) => state.session !== null);
  const [isWanted, setWanted] = useState(hasRoom);
  // Set during render and only ever to true, so the layer stays when the session becomes null
  // again.
  if (hasRoom && !isWanted) setWanted(true);
  return <Suspense>{isWanted && <BusinessLiveLayer />}</Suspense>;
}
