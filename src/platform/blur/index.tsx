import { BlurView } from 'expo-blur';
import type { BlurProps } from './types';

export type { BlurProps } from './types';

// Blurs what lies behind it.
export const Blur = (props: BlurProps) => <BlurView blurMethod="dimezisBlurView" {...props} />;
