/*
 * Draws the login backdrop: drifting while the caller allows it and no reduced motion is asked
 * for, still otherwise.
 */
import { DriftingCanvas } from '@/platform/drifting-canvas';
import { useReducedMotion } from '@/platform/reduced-motion';
import { DRIFTING_LOGIN_BACKGROUND, STILL_LOGIN_BACKGROUND } from './login-background-pictures';

export function LoginAnimatedBackground({ animated = true }: { animated?: boolean }) {
  // The hook stands first because && would skip it when animated is false, and hooks must run on
  // every render.
  const drifts = !useReducedMotion() && animated;
  return <DriftingCanvas picture={drifts ? DRIFTING_LOGIN_BACKGROUND : STILL_LOGIN_BACKGROUND} />;
}
