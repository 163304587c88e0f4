import type { BlurViewProps } from 'expo-blur';

export type BlurProps = BlurViewProps;
