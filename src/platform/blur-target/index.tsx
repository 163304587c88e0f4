import { BlurTargetView } from 'expo-blur';
import type { ComponentType, Ref } from 'react';
import { StyleSheet, type ViewInstance, type ViewProps } from 'react-native';
import { BlurTargetContext, useStandingTarget } from './context';
import type { BlurSceneProps } from './types';

// Android blurs only what stands in such a view. A blur must never stand inside its own target.
export const BlurTarget = BlurTargetView as ComponentType<ViewProps & { ref?: Ref<ViewInstance> }>;

// Every blur among the children blurs the backdrop.
export function BlurScene({ backdrop, children }: BlurSceneProps) {
  const [target, ref] = useStandingTarget();
  return (
    <>
      <BlurTarget ref={ref} style={StyleSheet.absoluteFill}>
        {backdrop}
      </BlurTarget>
      <BlurTargetContext value={target}>{children}</BlurTargetContext>
    </>
  );
}
