import { DriftingCanvas } from '@/platform/drifting-canvas';
import { DRIFTING_LOGIN_BACKGROUND, STILL_LOGIN_BACKGROUND } from './login-background-pictures';

export const LoginAnimatedBackground = ({ animated = true }: { animated?: boolean }) => (
  <DriftingCanvas picture={animated ? DRIFTING_LOGIN_BACKGROUND : STILL_LOGIN_BACKGROUND} />
);
