/*
 * Lays children out in units of the stage and scales them together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StageFit } from './stage';

interface StageProps {
  fit: StageFit;
  children: ReactNode;
}

export function Stage({ fit: { room, stage, scale }, children }: StageProps) {
  // Scaling goes about the centre, so centring the unscaled stage is enough; in a smaller room the
  // offsets are negative.
  const place = {
    ...stage,
    left: (room.width - stage.width) / 2,
    top: (room.height - stage.height) / 2,
    transform: [{ scale }],
  };
  return <View style={[styles.stage, place]}>{children}</View>;
}

const styles = StyleSheet.create({
  stage: { position: 'absolute', overflow: 'hidden' },
});
