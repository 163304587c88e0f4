/*
 * Tells when the deferred sections may be drawn, in three phases: waiting for an idle moment,
 * pending for a short delay, and shown. startReveal skips the first wait but not the second. With
 * nothing deferred, all counts as shown.
 */
import { startTransition, useEffect, useState } from 'react';
import { whenIdle } from '@/platform/idle';
import type { buildParameterSectionRenderPlan } from './sections/section';

const REVEAL_DELAY_MS = 120;

/** The deferred sections follow shortly after the screen has come to rest, or after `startReveal`. */
export function useDeferredReveal({
  deferredSections,
  deferredRowCount,
}: ReturnType<typeof buildParameterSectionRenderPlan>) {
  const size = `${deferredSections.length}:${deferredRowCount}`;
  const [reveal, setReveal] = useState({ size, phase: 'waiting' as 'waiting' | 'pending' | 'shown' });
  // Set during rendering, so React renders again with the new phase before any effect runs for the
  // old one.
  if (reveal.size !== size) setReveal({ size, phase: 'waiting' });
  const phase = deferredSections.length === 0 ? 'shown' : reveal.phase;

  useEffect(() => {
    if (phase === 'shown') return;
    if (phase === 'waiting') return whenIdle(() => setReveal({ size, phase: 'pending' }));
    const timer = setTimeout(
      () => startTransition(() => setReveal({ size, phase: 'shown' })),
      REVEAL_DELAY_MS,
    );
    return () => clearTimeout(timer);
  }, [phase, size]);

  return {
    isAllShown: phase === 'shown',
    startReveal() {
      if (phase === 'waiting') setReveal({ size, phase: 'pending' });
    },
  };
}
