/*
 * Loops the hold music while `enabled` is true and lets the listener pause it. One effect owns the
 * sound from mount to unmount, and the other starts or stops it.
 */
import { useEffect, useState } from 'react';
import { createLoopingSound, type LoopingSound } from '@/platform/looping-sound';
import { sharedAssets } from '@/ui/pictures/shared-assets';

const VOLUME = 0.35;

export function useOutgoingWaitingHoldMusic({ enabled }: { enabled: boolean }) {
  const [music, setMusic] = useState<LoopingSound>();
  const [isPaused, setPaused] = useState(false);
  // Turning it off forgets a pause, so the next wait begins with music.
  if (!enabled && isPaused) setPaused(false);

  useEffect(() => {
    const sound = createLoopingSound(sharedAssets.masterVoiceCallHoldMusic, VOLUME);
    setMusic(sound);
    return () => sound.release();
  }, []);

  useEffect(() => {
    if (enabled && !isPaused) music?.play();
    else music?.pause();
  }, [music, enabled, isPaused]);

  return { isPaused, togglePlayback: () => setPaused((was) => !was) };
}
