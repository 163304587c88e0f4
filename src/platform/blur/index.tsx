import MaskedView from '@react-native-masked-view/masked-view';
import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import { Gradient } from '../gradient';
import type { BlurProps, FadingBlurProps } from './types';

export type { BlurProps } from './types';

// Blurs what lies behind it.
export const Blur = (props: BlurProps) => <BlurView blurMethod="dimezisBlurView" {...props} />;

export const FadingBlur = ({ fadeHeight, style, ...props }: FadingBlurProps) => (
  <MaskedView
    style={style}
    androidRenderingMode="hardware"
    maskElement={
      <Gradient
        colors={['transparent', '#000000', '#000000']}
        locations={[0, fadeHeight, 1]}
        start={{ x: 0.5, y: 0 }}
        end={{ x: 0.5, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
    }
  >
    <Blur {...props} style={StyleSheet.absoluteFill} />
  </MaskedView>
);
