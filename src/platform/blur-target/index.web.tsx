import type { BlurSceneProps } from './types';

// A browser blurs whatever lies behind.
export { View as BlurTarget } from 'react-native';

export const BlurScene = ({ backdrop, children }: BlurSceneProps) => (
  <>
    {backdrop}
    {children}
  </>
);
